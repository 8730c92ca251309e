import { useTranslation } from '@/core/texts';

import { BackIcon } from '../icons/BackIcon';
import type { PressableProps } from '../pressing/Pressable';
import { HeaderButtonArea } from './HeaderButtonArea';

/** For pages that may be shown before the icon set has loaded. Others use `HeaderButton`. */
export function BackButton(props: Pick<PressableProps, 'disabled' | 'onPress'>) {
  const t = useTranslation();
  return (
    <HeaderButtonArea atop accessibilityLabel={t('accessibility.back')} {...props}>
      <BackIcon />
    </HeaderButtonArea>
  );
}
