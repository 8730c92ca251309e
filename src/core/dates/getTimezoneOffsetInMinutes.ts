import { getSetting } from '@/core/settings';

/** Positive west of UTC; moved by the preview of later days, as in `getTimezoneOffsetInHours`. */
export const getTimezoneOffsetInMinutes = (): number => {
  const previewDays = getSetting('previewConversationsOffset');
  return previewDays ? -previewDays * 24 * 60 : new Date().getTimezoneOffset();
};
