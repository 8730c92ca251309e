import { memo } from 'react';

import { Column, ImageIcon, Label, Pressable, Row, SlideInBottom } from '@/components';
import { useCurrentPairing } from '@/core/profile';
import { useSafeDimensions } from '@/core/theme';
import type { ExerciseStatus } from '@contract/content';

import { toastText } from './exerciseTexts';
import { MarkedAvatars } from './MarkedAvatars';

interface Props {
  status: ExerciseStatus;
  visible: boolean;
  onScrollTo: () => void;
}

/** Tells the reader what comes further down. */
export const StatusToast = memo(function StatusToast({ status, visible, onScrollTo }: Props) {
  const { partnerName } = useCurrentPairing();
  const { bottom } = useSafeDimensions();
  const toast = toastText(status);
  const hasCta = toast?.avatars?.partner === 'completed';
  return toast ? (
    <SlideInBottom visible={visible} inline="@bottom z:1">
      <Row
        inline="mh:10 p:12 br:10 bg:@primaryColorLight @cardShadow"
        style={{ marginBottom: bottom }}
      >
        {toast.avatars ? (
          <MarkedAvatars {...toast.avatars} size={32} />
        ) : (
          <ImageIcon icon="weightIcon" size={32} color="primaryColor" />
        )}
        <Column inline="f:1 ml:12">
          <Label caption1Bold tr={toast.tr} trOptions={{ partnerName }} />
          {hasCta ? (
            <Pressable onPress={onScrollTo} hitSlop={20} inline="as:flex-start mt:4">
              <Label caption1Bold tr="tips.status_toast_cta" inline="c:@primaryColor" />
            </Pressable>
          ) : null}
        </Column>
      </Row>
    </SlideInBottom>
  ) : null;
});
