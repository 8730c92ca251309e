import { type ComponentType, Component, type ReactNode } from 'react';

import { recording } from './recording';

/** Collects reports of errors, with the steps that led to them and the user who had them. */
interface CrashReporting {
  start(): void;
  report(error: Error | string): void;
  leaveBreadcrumb(message: string, metadata?: object): void;
  /** Without an id, the reports have no user. */
  setUser(userId?: string): void;
  /** Only set by services that track the navigation themselves. */
  wrapNavigationContainer?<Props>(container: ComponentType<Props>): ComponentType<Props>;
}

const localCrashReporting: CrashReporting = recording('crashReporting', {
  start() {},
  report() {},
  leaveBreadcrumb() {},
  setUser() {},
});

export const crashReporting: CrashReporting = localCrashReporting;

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
