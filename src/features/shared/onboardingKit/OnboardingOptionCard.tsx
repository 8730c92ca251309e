import type { ComponentProps } from 'react';

import { Card, Column, Image, ImageIcon, Label, Pressable, RightShape, Row } from '@/components';
import { Colors } from '@/core/theme';
import type { OnboardingOption } from '@contract/profileRequests';

/** Adds a border and a badge to the selected option. */
export function SelectedOption({ children, ...rest }: ComponentProps<typeof Pressable>) {
  return (
    <Pressable
      {...rest}
      testID="selected_option"
      style={{ height: 60, borderWidth: 2, borderColor: Colors.primaryColor, borderRadius: 2 }}
    >
      {children}
      <Column inline="pos:absolute b:8 r:16 w:24 h:24 br:12 bw:2 bc:@primaryColorLight bg:@primaryColor @center">
        <ImageIcon icon="doneIcon" size={20} light />
      </Column>
    </Pressable>
  );
}

type OptionCardProps = Pick<OnboardingOption, 'name' | 'color' | 'image'> & {
  selected?: boolean;
  /** For use on a white background. */
  reverse?: boolean;
  onPress: () => void;
};

const grounds = {
  plain: { selected: 'primaryColorLighter', other: 'backgroundColor' },
  reverse: { selected: 'backgroundColor', other: 'primaryColorLight' },
};

/** One of several options; the parent keeps the selection. */
export function OnboardingOptionCard({
  name,
  color,
  image,
  selected,
  reverse,
  onPress,
}: OptionCardProps) {
  const Frame = selected ? SelectedOption : reverse ? Pressable : Card;
  const ground = grounds[reverse ? 'reverse' : 'plain'][selected ? 'selected' : 'other'];
  return (
    <Frame
      onPress={onPress}
      accessibilityRole="checkbox"
      aria-checked={Boolean(selected)}
      accessibilityLabel={name}
      inline={`mb:10 mh:20 bg:@${ground}`}
    >
      {/* The frame of a selected card takes two points on each side. */}
      <Row inline={selected ? 'pl:18 pr:8 mt:-2' : 'pl:20 pr:10'}>
        <Label callout semibold numberOfLines={2} inline="f:1">
          {name}
        </Label>
        <Column inline="w:45 h:60 ml:15 ov:hidden jc:center">
          {selected ? <RightShape color={color} height={56} inline="pos:absolute" /> : null}
          <Image image={image} placeholder={false} style={{ width: 45, height: 56 }} />
        </Column>
      </Row>
    </Frame>
  );
}
