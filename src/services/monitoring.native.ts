import {
  CoreConfiguration,
  DdLogs,
  DdRum,
  DdSdkReactNative,
  PropagatorType,
  TrackingConsent,
} from '@datadog/mobile-react-native';
import { AppState } from 'react-native';

import { buildSettings } from '@/lib/config';
import { runLater } from '@/lib/utils';

import {
  type Monitoring,
  type MonitoringConfiguration,
  monitoring as standIn,
} from './monitoring.ts';

export { performanceMetrics } from './monitoring.ts';

const toConfiguration = (settings: MonitoringConfiguration) =>
  new CoreConfiguration(settings.clientToken, settings.environment, TrackingConsent.GRANTED, {
    service: settings.serviceName,
    logsConfiguration: {},
    traceConfiguration: {},
    rumConfiguration: {
      applicationId: settings.applicationId,
      trackInteractions: settings.trackInteractions,
      // By default each press is reported with the label of what was pressed, and many contain answers or names.
      useAccessibilityLabel: false,
      trackResources: settings.trackResources,
      trackErrors: settings.trackErrors,
      nativeCrashReportEnabled: settings.nativeCrashReportEnabled,
      sessionSampleRate: settings.sessionSamplingRate,
      firstPartyHosts: settings.firstPartyHosts?.map(host => ({
        match: host.replace(/:\d+$/, ''),
        propagatorTypes: [PropagatorType.DATADOG, PropagatorType.TRACECONTEXT],
      })),
    },
  });

let reportStarted: () => void;
const started = new Promise<void>(resolve => {
  reportStarted = resolve;
});

/** Calls wait until the client has started. It is large, so it loads after the first screen. */
const callWhenStarted = (call: () => Promise<unknown>) =>
  void started.then(call).catch(() => undefined);

interface Navigation {
  getCurrentRoute(): { key: string; name: string } | undefined;
  addListener(event: 'state', listener: () => void): void;
}

async function followViews(navigation: Navigation) {
  let shown: string | undefined;
  function show() {
    const route = navigation.getCurrentRoute();
    if (!route || route.key === shown) return;
    shown = route.key;
    void DdRum.startView(route.key, route.name);
  }
  function hide() {
    if (shown) void DdRum.stopView(shown);
    shown = undefined;
  }
  navigation.addListener('state', show);
  AppState.addEventListener('change', state => (state === 'active' ? show() : hide()));
  show();
}

const datadog: Monitoring = {
  async start(settings) {
    await new Promise<void>(resolve => void runLater(resolve));
    await DdSdkReactNative.initialize(toConfiguration(settings));
    reportStarted();
  },
  setUser: ({ id }) =>
    callWhenStarted(() =>
      id ? DdSdkReactNative.setUserInfo({ id }) : DdSdkReactNative.clearUserInfo(),
    ),
  setAttributes: attributes =>
    callWhenStarted(() => DdSdkReactNative.addUserExtraInfo({ ...attributes })),
  log: (level, message, context) => callWhenStarted(() => DdLogs[level](message, { ...context })),
  trackViews: navigation => callWhenStarted(() => followViews(navigation as Navigation)),
};

/** Monitoring also measures every request, so `performanceMetrics` has no client of its own. */
export const monitoring = buildSettings.DD_CLIENT_TOKEN ? datadog : standIn;
