/*
 * Works out a single look for the host's status bar from the defaults and the mounted components.
 * The static setters change the defaults, while mounting and unmounting change the list. Each of
 * these, like an update, ends in `showLook`, which merges everything anew and sends the host the
 * whole result.
 */
import { Component } from 'react';
import type { StatusBarProps, StatusBarStyle } from 'react-native';
import { hostPage } from './hostBridge';
import { phone } from './phone';

/** The signs of a status bar whose look is "default". */
const USUAL_TEXT = phone === 'ios' ? 'dark' : 'light';

let defaults: StatusBarProps = { barStyle: 'default', hidden: false };
let mounted: readonly StatusBar[] = [];

/**
 * Without this filter, a prop passed as undefined would wipe out what an earlier bar or the
 * defaults had set.
 */
const isPresent = ([, value]: [string, unknown]) => value !== undefined && value !== null;

/** Of several status bars on the screen, the one mounted last decides, for each property it sets. */
const showLook = () => {
  // If the first bar sets `hidden` and a later one only `barStyle`, both apply.
  const { barStyle, hidden, backgroundColor }: StatusBarProps = mounted.reduce(
    (merged, { props }) => ({
      ...merged,
      ...Object.fromEntries(Object.entries(props).filter(isPresent)),
    }),
    defaults,
  );
  hostPage().setStatusBar({
    text:
      barStyle === 'light-content' ? 'light' : barStyle === 'dark-content' ? 'dark' : USUAL_TEXT,
    hidden: hidden ?? false,
    backgroundColor: typeof backgroundColor === 'string' ? backgroundColor : undefined,
  });
};

const setDefault = (props: StatusBarProps) => {
  // Mounted bars are merged on top, so a default shows only where none of them sets that property.
  defaults = { ...defaults, ...props };
  showLook();
};

export default class StatusBar extends Component<StatusBarProps> {
  static setBarStyle = (barStyle: StatusBarStyle): void => setDefault({ barStyle });
  static setHidden = (hidden: boolean): void => setDefault({ hidden });
  static setBackgroundColor = (backgroundColor: string): void => setDefault({ backgroundColor });

  override componentDidMount(): void {
    mounted = [...mounted, this];
    showLook();
  }

  override componentDidUpdate(): void {
    showLook();
  }

  override componentWillUnmount(): void {
    mounted = mounted.filter(bar => bar !== this);
    showLook();
  }

  override render(): null {
    return null;
  }
}
