import { useTranslation } from '@/core/texts';

/** The length of a video, in whole minutes from the first one on. */
export function useFormatDuration(seconds?: number) {
  const t = useTranslation();
  if (!seconds) return undefined;
  if (seconds < 60) return t('guided-conversations.timestamp_seconds', { seconds });
  return t('guided-conversations.timestamp_minute', { count: Math.floor(seconds / 60) });
}
