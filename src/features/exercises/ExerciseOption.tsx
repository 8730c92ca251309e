import { useState } from 'react';
import type { ViewStyle } from 'react-native';

import { Column, Label, Pressable } from '@/components';
import { Colors } from '@/core/theme';
import { UserAvatar } from '@/features/shared';

interface Props {
  text: string;
  isLocked: boolean;
  /** Anything is selected. */
  hasSelection: boolean;
  isSelected: boolean;
  isPartners: boolean;
  /** Changed after it was given. */
  isUserEdited?: boolean;
  isPartnerEdited?: boolean;
  onPress: () => void;
}

/** Always part of the layout, so that nothing moves when it appears. */
const EditedTag = ({ visible, side }: { visible?: boolean; side: ViewStyle }) => (
  <Column
    aria-hidden={!visible}
    pointerEvents="none"
    inline="pos:absolute b:-7 z:1 ph:4 br:4 bg:@backgroundColor"
    style={[side, { opacity: visible ? 1 : 0 }]}
  >
    <Label caption2Italic colorLight tr="daily-question.edited_tag" />
  </Column>
);

/** An option to choose. After both partners have answered, each one's choice sticks out on their side. */
export function ExerciseOption(props: Props) {
  const { text, isLocked, hasSelection, isSelected, isPartners, onPress } = props;
  const [height, setHeight] = useState(0);
  const isUsers = isLocked && isSelected;
  const isOpenPartners = isLocked && isPartners;
  const isMarked = isSelected || isOpenPartners;
  const isFull = isMarked || (!hasSelection && !isLocked);
  const radius = height / 2;

  return (
    <Pressable
      accessibilityRole="radio"
      aria-checked={isSelected}
      disabled={isLocked}
      onPress={onPress}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      inline="fd:row ai:center mnh:56 mt:8 pv:8 ph:12 br:4 bw:1 bg:@backgroundColor"
      style={[
        { opacity: isFull ? 1 : 0.5 },
        { borderColor: isMarked ? Colors.lightGrey : Colors.transparent },
        isUsers && {
          borderTopLeftRadius: radius,
          borderBottomLeftRadius: radius,
          marginLeft: -10,
        },
        isOpenPartners && {
          borderTopRightRadius: radius,
          borderBottomRightRadius: radius,
          marginRight: -10,
        },
      ]}
    >
      {isUsers ? <UserAvatar isUser size={30} /> : null}
      <Label caption1Bold inline="f:1 mh:10">
        {text}
      </Label>
      {isOpenPartners ? <UserAvatar size={30} /> : null}
      <EditedTag visible={isUsers && props.isUserEdited} side={{ left: 10 }} />
      <EditedTag visible={isOpenPartners && props.isPartnerEdited} side={{ right: 10 }} />
    </Pressable>
  );
}
