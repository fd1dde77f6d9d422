import { Component, type ReactNode } from 'react';

type PageGuardProps = { readonly fallback: ReactNode; readonly children: ReactNode };

/** Shows something else in place of a page that cannot be drawn. */
export class PageGuard extends Component<PageGuardProps> {
  static getDerivedStateFromError = () => ({ hasFailed: true });

  override state = { hasFailed: false };

  override render() {
    return this.state.hasFailed ? this.props.fallback : this.props.children;
  }
}
