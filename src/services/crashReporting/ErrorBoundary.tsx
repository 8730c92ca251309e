import { Component, type ComponentType, type ReactNode } from 'react';

import { crashReporting } from './crashReporting';

interface Props {
  /** Drawn in place of the children once one of them failed to draw. */
  FallbackComponent: ComponentType<{ error: Error; clearError: () => void }>;
  children: ReactNode;
}

export class ErrorBoundary extends Component<Props, { error?: Error }> {
  override state: { error?: Error } = {};

  static getDerivedStateFromError(thrown: unknown) {
    return { error: thrown instanceof Error ? thrown : new Error(String(thrown)) };
  }

  override componentDidCatch(thrown: Error) {
    crashReporting.report(thrown);
  }

  clearError = () => this.setState({ error: undefined });

  override render() {
    const { FallbackComponent, children } = this.props;
    const { error } = this.state;
    return error ? <FallbackComponent error={error} clearError={this.clearError} /> : children;
  }
}
