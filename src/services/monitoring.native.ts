import {
  CoreConfiguration,
  DdLogs,
  DdRum,
  DdSdkReactNative,
  PropagatorType,
  TrackingConsent,
} from '@datadog/mobile-react-native';
import { AppState } from 'react-native';

import { API_URL, buildSettings } from '@/lib/config';
import { runLater } from '@/lib/utils';

import { hideAddresses } from './hideAddresses';
import {
  type Monitoring,
  type MonitoringConfiguration,
  type PerformanceMetrics,
  monitoring as standIn,
  performanceMetrics as noMetrics,
} from './monitoring.ts';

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
      // The client would record whole addresses, and some contain a pairing code, a search term or the place of a
      // private photo. On iOS it also does that as soon as it gets any hosts.
      trackResources: false,
      firstPartyHosts: undefined,
      trackErrors: settings.trackErrors,
      errorEventMapper: event => {
        const message = hideAddresses(event.message);
        const stacktrace = event.stacktrace.replace(event.message, () => message);
        // The client would also send everything else that the error holds, such as a reply of the service.
        const context = { ...event.context, '_dd.error.raw': undefined };
        return { ...event, message, stacktrace, context };
      },
      nativeCrashReportEnabled: settings.nativeCrashReportEnabled,
      sessionSampleRate: settings.sessionSamplingRate,
    },
  });

const toTracedHosts = ({ firstPartyHosts = [] }: MonitoringConfiguration) =>
  firstPartyHosts.map(host => ({
    match: host.replace(/:\d+$/, ''),
    propagatorTypes: [PropagatorType.DATADOG, PropagatorType.TRACECONTEXT],
  }));

/** The hosts whose own monitoring can connect its records with the app's. Undefined until requests are recorded. */
let tracedHosts: ReturnType<typeof toTracedHosts> | undefined;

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
    if (settings.trackResources) tracedHosts = toTracedHosts(settings);
    reportStarted();
  },
  setUser: ({ id }) =>
    callWhenStarted(() =>
      id ? DdSdkReactNative.setUserInfo({ id }) : DdSdkReactNative.clearUserInfo(),
    ),
  setAttributes: attributes =>
    callWhenStarted(() => DdSdkReactNative.addUserExtraInfo({ ...attributes })),
  log: (level, message, context = {}) =>
    callWhenStarted(() => DdLogs[level](hideAddresses(message), hideAddresses(context))),
  trackViews: navigation => callWhenStarted(() => followViews(navigation as Navigation)),
};

export const monitoring = buildSettings.DD_CLIENT_TOKEN ? datadog : standIn;

let requests = 0;

/** Records requests with monitoring, as soon as that has started. */
export const performanceMetrics: PerformanceMetrics = {
  startHttpMetric(path, method) {
    if (!tracedHosts) return noMetrics.startHttpMetric(path, method);
    const address = `${API_URL}${path}`;
    const key = `${(requests += 1)} ${method}`;
    const trace = DdRum.getTracingContext(address, 100, tracedHosts);
    void DdRum.startResource(key, method, address, trace.getRumResourceContext());
    return {
      headers: trace.getHeadersForRequest(),
      stop: ({ status = 0 }) => void DdRum.stopResource(key, status, 'xhr'),
    };
  },
};
