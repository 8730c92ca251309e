import { followEvents } from '@/core/analytics';
import * as attribution from '@/core/attribution';
import { changeZendeskLocale } from '@/core/helpCentre';
import * as messaging from '@/core/messaging';
import { followLanguage } from '@/core/texts';

/** Lets outside services hear of what happens in the app, in this order. */
export function followServices() {
  followEvents(attribution.logEvent);
  followEvents(messaging.logEvent);
  followLanguage(messaging.setLocale);
  followLanguage(changeZendeskLocale);
}
