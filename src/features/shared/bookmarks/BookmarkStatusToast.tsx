import { useEffect, useImperativeHandle, useState } from 'react';
import type { Ref } from 'react';

import { Filler, ImageIcon, Label, Pressable, Row, SlideInBottom } from '@/components';
import type { IconName } from '@/components';
import type { TextKey } from '@/core/texts';
import { useSafeDimensions } from '@/core/theme';
import { useFeatures } from '@/core/toggles';

const VISIBLE_FOR = 5000;
const MARGIN = 20;
const BUTTON_MARGIN = 48;

const linkHitSlop = { left: 16, right: 30, top: 16, bottom: 50 };

export interface ToastHandle {
  show: () => void;
  hide: () => void;
  getIsVisible: () => boolean;
}

export interface ToastPlace {
  /** Distance from the bottom of the screen: a number of points, or `true` for the height of a button. */
  withBottomMargin?: boolean | number;
  /** Leaves out the safe area's margin, if the parent already has it. */
  noSafeMargin?: boolean;
}

interface Props extends ToastPlace {
  ref?: Ref<ToastHandle>;
  icon: IconName;
  tr: TextKey;
  cta?: TextKey;
  onPress?: () => void;
}

/** Confirms a change of a bookmark at the bottom of the screen, and hides itself. */
export function BookmarkStatusToast({
  ref,
  icon,
  tr,
  cta,
  onPress,
  withBottomMargin = 0,
  noSafeMargin,
}: Props) {
  const [isVisible, setIsVisible] = useState(false);
  const { hasBookmarks } = useFeatures();
  const { bottom } = useSafeDimensions();

  useImperativeHandle(
    ref,
    () => ({
      show: () => setIsVisible(true),
      hide: () => setIsVisible(false),
      getIsVisible: () => isVisible,
    }),
    [isVisible],
  );
  useEffect(() => {
    if (!isVisible) return undefined;
    const timer = setTimeout(() => setIsVisible(false), VISIBLE_FOR);
    return () => clearTimeout(timer);
  }, [isVisible]);

  if (!hasBookmarks) return null;
  const extra = withBottomMargin === true ? BUTTON_MARGIN : Number(withBottomMargin);
  return (
    <SlideInBottom visible={isVisible} duration={300} inline="@bottom z:1000">
      <Row
        accessibilityLiveRegion="polite"
        inline="mh:10 ph:16 pv:10 br:10 bg:@primaryColorLight @cardShadow"
        style={{ marginBottom: (noSafeMargin ? 0 : bottom + MARGIN) + extra }}
      >
        <ImageIcon icon={icon} size={32} />
        <Label caption1Bold tr={tr} inline="f:1 mh:10" />
        {cta && onPress ? (
          <Pressable onPress={onPress} hitSlop={linkHitSlop}>
            <Label caption1Bold tr={cta} inline="c:@primaryColor" />
          </Pressable>
        ) : (
          <Filler width={37} />
        )}
      </Row>
    </SlideInBottom>
  );
}
