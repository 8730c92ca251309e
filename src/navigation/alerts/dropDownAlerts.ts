import { vibrateError, vibrateSuccess, vibrateWarning } from '@/components/haptics';
import { Colors } from '@/core/theme';

import type { Banner } from './banner';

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

export function dropDownAlerts(show: (banner: Banner) => void): Record<keyof typeof kinds, Alert> {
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
