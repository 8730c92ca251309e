import { controls, inlet, recording } from '../recording';
import type { AttributionRecord, AttributionService, DeferredLink } from './attribution';

const deferredLinks = inlet<DeferredLink>();
const attributions = inlet<AttributionRecord>();
let attribution: AttributionRecord = { network: 'Organic' };
let stop: (() => void)[] = [];

export const attributionControls = controls('attribution', {
  /** The app was installed through this link. */
  deferLink: (link: string) => deferredLinks.send({ uri: encodeURIComponent(link) }),
  attribute(changed: AttributionRecord) {
    attribution = changed;
    attributions.send(changed);
  },
});

export const localAttribution: AttributionService = recording('attribution', {
  start({ onDeferredLink, onAttribution }) {
    stop = [deferredLinks.listen(onDeferredLink), attributions.listen(onAttribution)];
  },
  stop: () => stop.forEach(end => end()),
  reportOpenedLink() {},
  sendEvent() {},
  getAttribution: async () => attribution,
  getDeviceId: async () => 'local-device',
  getGoogleAdvertisingId: async () => 'local-google-advertising-id',
  getIdfa: async () => 'local-idfa',
  resetSessionParameters() {},
  setPushToken() {},
});
