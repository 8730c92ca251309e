/** Where an install comes from. */
export interface AttributionRecord {
  network?: string;
  [field: string]: unknown;
}

/** A link opened before the app was installed, percent-encoded. */
export interface DeferredLink {
  uri: string;
}

export interface AttributionSettings {
  appToken: string;
  environment: 'sandbox' | 'production';
  logLevel: 'verbose' | 'suppress';
  onDeferredLink: (link: DeferredLink) => void;
  onAttribution: (attribution: AttributionRecord) => void;
}

/** Tells which advertisement led to an install, and brings along the link that was in it. */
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
