import { Component, type ReactNode } from 'react';
import { reportError } from '@/platform/errorReports/reportError';

type Props = {
  /** Drawn in place of what threw. */
  renderFallback: (tryAgain: () => void) => ReactNode;
  /** What the content is about: when it changes, the content gets another try. */
  about?: unknown;
  children: ReactNode;
};

type State = { isBroken: boolean; about: unknown };

/** Keeps to itself, and reports, what its content throws while it is drawn. */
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
