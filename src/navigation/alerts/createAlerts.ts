import { AccessibilityInfo } from 'react-native';

import { createTurns, type Turns } from '../turns';
import type { AlertContents } from './alertContents';
import type { Banner } from './banner';
import { chatBanner } from './chatBanner';
import { dropDownAlerts } from './dropDownAlerts';
import { progressBanners } from './progressBanners';

const createBanners = () => createTurns<Banner>(({ onHide }) => onHide?.());

/** A newer message takes the place of an older one; progress is shown to its end. */
const isMessage = (banner: Banner) => !banner.content;

function show(banners: Turns<Banner>, banner: Banner) {
  if (isMessage(banner)) {
    banners.dismiss(isMessage);
    const texts = [banner.title, banner.message].filter(Boolean);
    AccessibilityInfo.announceForAccessibility(texts.join('. '));
  }
  banner.vibrate?.();
  banners.show(banner);
}

/** `isMuted`: nobody may read a message now; progress shows all the same, as others wait for its end. */
export function createAlerts(contents: AlertContents, isMuted: () => boolean) {
  const dropDown = createBanners();
  const flash = createBanners();
  const say = (banners: Turns<Banner>) => (banner: Banner) => {
    if (!isMuted()) show(banners, banner);
  };
  const message = say(flash);

  return {
    dropDown,
    flash,
    message,
    alerts: {
      ...dropDownAlerts(say(dropDown)),
      chat: (...chat: Parameters<typeof chatBanner>) => message(chatBanner(...chat)),
      ...progressBanners(contents, banner => show(flash, banner)),
      hideAlert: flash.hide,
    },
  };
}

export type Alerts = ReturnType<typeof createAlerts>;
