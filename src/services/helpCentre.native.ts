import { openBrowserAsync } from 'expo-web-browser';

import { ZENDESK } from '@/lib/config';

import { type HelpCentre, helpCentreService as standIn } from './helpCentre.ts';

let locale = 'en-gb';

/** Opens the help centre's web page, which also has the contact form. There users enter their address again. */
const zendesk: HelpCentre = {
  ...standIn,
  isAvailable: () => true,
  setLocale(next) {
    locale = next;
  },
  show: () => void openBrowserAsync(`${ZENDESK.URL}/hc/${locale}`),
};

export const helpCentreService = ZENDESK.URL ? zendesk : standIn;
