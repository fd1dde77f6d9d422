import { Component, type ComponentType, type ReactNode } from 'react';

type Draw = () => ReactNode;

type DrawingGuardProps = {
  /** A function is called inside the guard. */
  readonly children: ReactNode | Draw;
  /** What is drawn. Another one is tried again. */
  readonly subject?: unknown;
  /** Shown instead; without it, what cannot be drawn is left out. */
  readonly fallback?: ReactNode;
};

type DrawingGuardState = { readonly hasFailed: boolean; readonly subject?: unknown };

const Drawing = ({ draw }: { readonly draw: Draw }) => draw();

/** Keeps a record that cannot be drawn from taking along what stands around it. */
export class DrawingGuard extends Component<DrawingGuardProps, DrawingGuardState> {
  static getDerivedStateFromError = () => ({ hasFailed: true });

  static getDerivedStateFromProps = (
    { subject }: DrawingGuardProps,
    state: DrawingGuardState,
  ): DrawingGuardState | null => (subject === state.subject ? null : { hasFailed: false, subject });

  override state: DrawingGuardState = { hasFailed: false };

  override render() {
    const { children, fallback } = this.props;
    if (this.state.hasFailed) {
      return fallback;
    }
    return typeof children === 'function' ? <Drawing draw={children} /> : children;
  }
}

/** A component that leaves out itself, wherever it stands, when it cannot be drawn. */
export const guardedPart = <Props extends object>(Part: ComponentType<Props>) => {
  const GuardedPart = (props: Props) => (
    <DrawingGuard subject={props}>
      <Part {...props} />
    </DrawingGuard>
  );
  return GuardedPart;
};

/** For the `renderItem` of a list: a row that cannot be drawn leaves out itself, not its page. */
export const guardedRow =
  <Info extends { readonly item: unknown }>(renderItem: (info: Info) => ReactNode) =>
  (info: Info) => <DrawingGuard subject={info.item}>{() => renderItem(info)}</DrawingGuard>;
