import type { IconName } from '@/components';
import { Colors } from '@/core/theme';
import { ResponseArea } from '@contract/content';

const AREA_COLORS = new Map([
  [ResponseArea.Growth, Colors.vibrant],
  [ResponseArea.Neutral, Colors.disabled],
  [ResponseArea.Strength, Colors.tertiaryColor],
]);

/** An area that isn't known yet has a colour too. */
export const areaToColor = (area?: ResponseArea): string =>
  (area === undefined ? undefined : AREA_COLORS.get(area)) ?? Colors.primaryColor;

/** A face for 1 to 5, a clock while there is nothing to show. */
export const satisfactionToIcon = (level?: number): IconName =>
  level ? (`happiness${level}Icon` as IconName) : 'watchIcon';

export const answerToIcon = satisfactionToIcon;
