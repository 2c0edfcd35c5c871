import { Component, type ReactNode } from 'react';
import { reportError } from '@/platform/errorReports/reportError';

type Props = {
  /** Drawn instead of the children that threw. */
  renderFallback: (tryAgain: () => void) => ReactNode;
  /** The data that the children show: when it changes, they are rendered again. */
  resetKey?: unknown;
  children: ReactNode;
};

type State = { isBroken: boolean; resetKey: unknown };

/** Reports errors that its children throw while rendering, and shows a fallback in their place. */
export class ErrorBoundary extends Component<Props, State> {
  override state: State = { isBroken: false, resetKey: this.props.resetKey };

  static getDerivedStateFromError = () => ({ isBroken: true });

  static getDerivedStateFromProps = ({ resetKey }: Props, state: State) =>
    resetKey === state.resetKey ? null : { isBroken: false, resetKey };

  override componentDidCatch(error: unknown) {
    reportError(error);
  }

  tryAgain = () => this.setState({ isBroken: false });

  override render() {
    return this.state.isBroken ? this.props.renderFallback(this.tryAgain) : this.props.children;
  }
}
