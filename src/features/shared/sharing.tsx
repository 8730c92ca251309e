import { useCallback } from 'react';
import Svg, { Path } from 'react-native-svg';

import { useAnalytics } from '@/core/analytics';
import { logError } from '@/core/logging';
import { shareText } from '@/core/sharing';
import { Colors } from '@/core/theme';
import { useShowAlert } from '@/navigation/alerts';

/** The properties of the event "share". */
interface Shared {
  content_type: string;
  source: string;
  item_id?: string;
}

/** Shares a text with another app. It isn't an error if the user cancels. `what` names the text in the log. */
export function useShareText() {
  const analytics = useAnalytics();
  const showAlert = useShowAlert();
  return useCallback(
    async (
      text: { message: string; title?: string },
      shared?: Shared,
      what = shared?.content_type ?? 'a text',
    ) => {
      try {
        const outcome = await shareText({ title: '', ...text });
        if (outcome === 'copied') showAlert({ messageTr: 'misc.copied' });
        if (shared) analytics.track('share', shared);
      } catch (error) {
        logError(error, `error sharing ${what}`);
      }
    },
    [analytics, showAlert],
  );
}

interface SharingIconProps {
  dark?: boolean;
  size?: number;
}

/** The icon of buttons that open a picture to share: a box with an arrow. */
export const SharingIcon = ({ dark = false, size = 24 }: SharingIconProps) => (
  <Svg width={size} height={size} viewBox="0 0 24 24" aria-hidden>
    <Path
      d="M12 15V4m0 0L8 8m4-4 4 4M8 11H6.5A1.5 1.5 0 0 0 5 12.5v6A1.5 1.5 0 0 0 6.5 20h11a1.5 1.5 0 0 0 1.5-1.5v-6a1.5 1.5 0 0 0-1.5-1.5H16"
      fill="none"
      stroke={dark ? Colors.dark : Colors.primaryColor}
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
