import { type ComponentType, Component, type ReactNode } from 'react';

import { crashReporting } from '@/services/crashReporting';

interface Props {
  /** Shown instead of the children after one of them failed to render. */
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
