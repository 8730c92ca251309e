import { isSteerable } from '@/lib/config';

import { controls, eventQueue, recording } from './recording';

/** The source of an installation. */
export interface AttributionRecord {
  network?: string;
  [field: string]: unknown;
}

/** A link opened before the app was installed, percent-encoded. */
export interface DeferredLink {
  uri: string;
}

interface AttributionSettings {
  appToken: string;
  environment: 'sandbox' | 'production';
  logLevel: 'verbose' | 'suppress';
  onDeferredLink: (link: DeferredLink) => void;
  onAttribution: (attribution: AttributionRecord) => void;
}

/**
 * Finds out which advertisement led to an installation, and passes on the link in it. Names such as
 * `useAdjustGlobal` refer to it.
 */
export interface AttributionService {
  start(settings: AttributionSettings): void;
  stop(): void;
  reportOpenedLink(link: string): void;
  sendEvent(token: string): void;
  getAttribution(): Promise<AttributionRecord | null>;
  getDeviceId(): Promise<string>;
  /** The advertising id of Google's services, on Android. */
  getGoogleAdvertisingId(): Promise<string>;
  /** The advertising identifier of iOS. */
  getIdfa(): Promise<string>;
  /** Callback and partner parameters of the session. */
  resetSessionParameters(): void;
  setPushToken(token: string): void;
}

const deferredLinks = eventQueue<DeferredLink>();
const attributions = eventQueue<AttributionRecord>();
let attribution: AttributionRecord | null = isSteerable ? { network: 'Organic' } : null;
let stop: (() => void)[] = [];

export const attributionControls = controls('attribution', {
  /** Simulates that the app was installed through this link. */
  deferLink: (link: string) => deferredLinks.send({ uri: encodeURIComponent(link) }),
  attribute(changed: AttributionRecord) {
    attribution = changed;
    attributions.send(changed);
  },
});

/** Builds for users must not send ids that all browsers share. */
const simulatedId = (id: string) => async () => (isSteerable ? id : '');

export const attributionService: AttributionService = recording('attribution', {
  start({ onDeferredLink, onAttribution }) {
    stop = [deferredLinks.listen(onDeferredLink), attributions.listen(onAttribution)];
  },
  stop: () => stop.forEach(end => end()),
  reportOpenedLink() {},
  sendEvent() {},
  getAttribution: async () => attribution,
  getDeviceId: simulatedId('local-device'),
  getGoogleAdvertisingId: simulatedId('local-google-advertising-id'),
  getIdfa: simulatedId('local-idfa'),
  resetSessionParameters() {},
  setPushToken() {},
});

/** Reports to an advertising network which installations led to an account. */
interface AppEvents {
  start(): void;
  /** Call it only if the user has allowed tracking. */
  enableAdvertiserTracking(): Promise<void>;
  setUserId(userId: string): void;
  clearUserId(): void;
  setUserData(data: { email: string }): void;
  getAnonymousId(): Promise<string>;
}

export const appEvents: AppEvents = recording('appEvents', {
  start() {},
  async enableAdvertiserTracking() {},
  setUserId() {},
  clearUserId() {},
  setUserData() {},
  getAnonymousId: simulatedId('local-anonymous-id'),
});
