import { Component, type ReactNode } from 'react';
import { reportError } from '@/platform/errorReports/reportError';

type Props = {
  /** Drawn instead of the children that threw. */
  renderFallback: (tryAgain: () => void) => ReactNode;
  /** What the children are about: when it changes, they are rendered again. */
  about?: unknown;
  children: ReactNode;
};

type State = { isBroken: boolean; about: unknown };

/** Reports errors that its children throw while rendering, and shows a fallback in their place. */
export class ErrorBoundary extends Component<Props, State> {
  override state: State = { isBroken: false, about: this.props.about };

  static getDerivedStateFromError = () => ({ isBroken: true });

  static getDerivedStateFromProps = ({ about }: Props, state: State) =>
    about === state.about ? null : { isBroken: false, about };

  override componentDidCatch(error: unknown) {
    reportError(error);
  }

  tryAgain = () => this.setState({ isBroken: false });

  override render() {
    return this.state.isBroken ? this.props.renderFallback(this.tryAgain) : this.props.children;
  }
}
