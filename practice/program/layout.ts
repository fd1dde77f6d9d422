/*
 * Works out where each view stands on the screen, with the Yoga engine. One configuration serves
 * all runs, while each run builds new nodes from the views, copies their styles, and lets Yoga
 * calculate against the size of the screen. A second walk over the same views adds up the offsets,
 * which Yoga gives relative to the parent, into positions on the screen. What stays is a map from
 * tag to placed view; the nodes are freed.
 */
import type { Node } from 'yoga-layout';
import { fontScale } from '../web/phone';
import { screen } from './screen';
import { measureText } from './textSize';
import type { PlacedView, Props, View } from './views';

type Engine = (typeof import('yoga-layout'))['default'];

const WHOLE = { position: 'absolute', left: 0, top: 0, width: '100%', height: '100%' };

/** Views that a phone measures or places by itself. */
const OWN_STYLES: Readonly<Record<string, Props>> = {
  AndroidSwitch: { width: 47, height: 27 },
  RCTModalHostView: { ...WHOLE, width: screen.width, height: screen.height },
  RCTSwitch: { width: 51, height: 31 },
  RNSModalScreen: WHOLE,
  RNSScreen: WHOLE,
  RNSScreenStackHeaderConfig: { display: 'none' },
};

/** Styles whose values are names, and how these begin in the engine. */
const NAMED: Readonly<Record<string, string>> = {
  alignContent: 'ALIGN',
  alignItems: 'ALIGN',
  alignSelf: 'ALIGN',
  display: 'DISPLAY',
  flexDirection: 'FLEX_DIRECTION',
  flexWrap: 'WRAP',
  justifyContent: 'JUSTIFY',
  overflow: 'OVERFLOW',
  position: 'POSITION_TYPE',
};

const PLAIN = /^(aspectRatio|flex(Basis|Grow|Shrink)?|(max|min)?(Height|Width)|height|width)$/;
/**
 * Splits a name into side and edge: "marginLeft" gives "margin" and "Left", "borderTopWidth" gives
 * "border" and "Top", and plain "padding" gives an empty edge, which later becomes "all".
 */
const AT_EDGE =
  /^(margin|padding|border)(|Left|Top|Right|Bottom|Start|End|Horizontal|Vertical)(Width)?$/;

const capital = (name: string) => name.replace(/^./, letter => letter.toUpperCase());

export const createLayout = (engine: Engine) => {
  const config = engine.Config.create();
  config.setPointScaleFactor(screen.scale);
  // What the engine did wrong in its early days, React Native has it do still.
  config.setErrata(engine.ERRATA_ALL);

  // Builds the name of an engine constant: "FLEX_DIRECTION" with "row-reverse" gives
  // FLEX_DIRECTION_ROW_REVERSE, and "WRAP" with "nowrap" gives WRAP_NO_WRAP.
  const constant = (prefix: string, name: string): unknown =>
    Reflect.get(
      engine,
      `${prefix}_${name.replace('nowrap', 'no-wrap').replace('-', '_')}`.toUpperCase(),
    );

  const set = (node: Node, what: string, ...values: readonly unknown[]) =>
    Reflect.apply(Reflect.get(node, `set${capital(what)}`), node, values);

  const applyStyle = (node: Node, [name, value]: readonly [string, unknown]) => {
    const [, side, edge] = AT_EDGE.exec(name) ?? [];
    if (value === null || value === undefined) {
      return;
    }
    if (NAMED[name] && typeof value === 'string') {
      // In Yoga setPosition takes an edge and an offset, so the style called "position" has to go
      // to setPositionType.
      set(node, name === 'position' ? 'positionType' : name, constant(NAMED[name], value));
    } else if (PLAIN.test(name)) {
      set(node, name, value);
    } else if (side) {
      set(node, side, constant('EDGE', edge || 'all'), value);
    } else if (/^(left|top|right|bottom|start|end)$/.test(name)) {
      set(node, 'position', constant('EDGE', name), value);
    } else if (/^(gap|rowGap|columnGap)$/.test(name)) {
      set(node, 'gap', constant('GUTTER', name.replace(/gap$/i, '') || 'all'), value);
    }
  };

  const build = (view: View, nodes: Map<View, Node>): Node => {
    const node = engine.Node.create(config);
    nodes.set(view, node);
    // The phone's own styles are spread last and so win over what the program has set.
    Object.entries({ ...view.props, ...OWN_STYLES[view.kind] }).forEach(entry =>
      applyStyle(node, entry),
    );
    if (view.kind === 'RCTText') {
      // Yoga allows no children on a node that measures itself, so the parts of a text get no
      // node. Without a limit on the width, the text is measured as if the line had no end.
      node.setMeasureFunc((width, mode) =>
        measureText(view, mode === engine.MEASURE_MODE_UNDEFINED ? Infinity : width),
      );
    } else if (view.kind.includes('TextInput')) {
      node.setMeasureFunc(width => ({ width, height: 20 * fontScale }));
    } else {
      view.children.forEach((child, index) => node.insertChild(build(child, nodes), index));
    }
    return node;
  };

  /** Gives every view its place, and each before those that it holds. */
  return (roots: readonly View[]): ReadonlyMap<number, PlacedView> => {
    const nodes = new Map<View, Node>();
    const placed = new Map<number, PlacedView>();
    const place = (view: View, parent?: PlacedView): void => {
      const { x = 0, y = 0, width = 0, height = 0 } = parent ?? {};
      // A part of a text is somewhere in it.
      const own = nodes.get(view)?.getComputedLayout() ?? { left: 0, top: 0, width, height };
      // Reads the node that build has stored for this view; a part of a text has none and takes
      // over the whole box of its parent.
      const here = {
        ...view,
        x: x + own.left,
        y: y + own.top,
        width: own.width,
        height: own.height,
        parent,
      };
      placed.set(view.tag, here);
      view.children.forEach(child => place(child, here));
    };
    for (const root of roots) {
      const node = build(root, nodes);
      node.calculateLayout(screen.width, screen.height);
      place(root);
      // Yoga's nodes lie in memory that the garbage collector does not reach. They may go only
      // after place has read their results.
      node.freeRecursive();
    }
    return placed;
  };
};

export type Layout = ReturnType<typeof createLayout>;
