import { AccessibilityInfo } from 'react-native';

import { vibrateError, vibrateSuccess, vibrateWarning } from '@/components/haptics';
import { Colors } from '@/core/theme';

import { createDisplayQueue, type DisplayQueue } from '../displayQueue';
import { type AlertContents, type Banner, chatBanner, progressBanners } from './banners';

const kinds = {
  success: { background: Colors.tertiaryColor, textColor: Colors.black, vibrate: vibrateSuccess },
  error: { background: Colors.highlight, textColor: Colors.black, vibrate: vibrateError },
  info: { background: Colors.veryDark, textColor: Colors.light, vibrate: vibrateWarning },
};

type Alert = (
  title: string,
  message?: string,
  onTap?: () => void,
  place?: Pick<Banner, 'besideHeader'>,
) => void;

function dropDownAlerts(show: (banner: Banner) => void): Record<keyof typeof kinds, Alert> {
  const alert =
    (look: (typeof kinds)['info']): Alert =>
    (title, message, onPress, place) =>
      show({ ...look, ...place, title, message, onPress, duration: 2800 });
  return {
    success: alert(kinds.success),
    error: alert(kinds.error),
    info: alert(kinds.info),
  };
}

const createBanners = () => createDisplayQueue<Banner>(({ onHide }) => onHide?.());

/** A new message replaces the current one, but a progress banner is always shown to its end. */
const isMessage = (banner: Banner) => !banner.content;

function show(banners: DisplayQueue<Banner>, banner: Banner) {
  if (isMessage(banner)) {
    banners.dismiss(isMessage);
    const texts = [banner.title, banner.message].filter(Boolean);
    AccessibilityInfo.announceForAccessibility(texts.join('. '));
  }
  banner.vibrate?.();
  banners.show(banner);
}

export function createAlerts(contents: AlertContents, isMuted: boolean) {
  // Two queues, so that a message about an action and one from the chat can be visible at the same time.
  const dropDown = createBanners();
  const flash = createBanners();
  const showUnlessMuted = (banners: DisplayQueue<Banner>) => (banner: Banner) => {
    if (!isMuted) show(banners, banner);
  };
  const message = showUnlessMuted(flash);

  return {
    dropDown,
    flash,
    message,
    /** While the app is locked no message may show. Progress banners still run, as other code waits for their end. */
    mute(muted: boolean) {
      isMuted = muted;
    },
    alerts: {
      ...dropDownAlerts(showUnlessMuted(dropDown)),
      chat: (...chat: Parameters<typeof chatBanner>) => message(chatBanner(...chat)),
      ...progressBanners(contents, banner => show(flash, banner)),
      hideAlert: flash.hide,
    },
  };
}

export type Alerts = ReturnType<typeof createAlerts>;
