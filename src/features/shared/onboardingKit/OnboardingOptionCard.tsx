import type { ComponentProps } from 'react';

import { Card, Column, Image, ImageIcon, Label, Pressable, RightShape, Row } from '@/components';
import type { OnboardingOption } from '@contract/profileRequests';

/** Draws a border and a badge over the selected option. */
export const SelectedOption = () => (
  <Column pointerEvents="none" inline="@abs br:2 bw:2 bc:@primaryColor">
    <Column inline="pos:absolute b:8 r:16 w:24 h:24 br:12 bw:2 bc:@primaryColorLight bg:@primaryColor @center">
      <ImageIcon icon="doneIcon" size={20} light />
    </Column>
  </Column>
);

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
  const ground = grounds[reverse ? 'reverse' : 'plain'][selected ? 'selected' : 'other'];
  const option = {
    onPress,
    accessibilityRole: 'checkbox',
    'aria-checked': Boolean(selected),
    accessibilityLabel: name,
    inline: [`mb:10 mh:20 bg:@${ground}`, { 'br:2': selected }],
    children: (
      <>
        <Row inline="pl:20 pr:10">
          <Label callout semibold numberOfLines={2} inline="f:1">
            {name}
          </Label>
          <Column inline="w:45 h:60 ml:15 ov:hidden jc:center">
            {selected ? <RightShape color={color} height={56} inline="pos:absolute" /> : null}
            <Image image={image} placeholder={false} style={{ width: 45, height: 56 }} />
          </Column>
        </Row>
        {selected ? <SelectedOption /> : null}
      </>
    ),
  } satisfies ComponentProps<typeof Pressable>;
  return reverse ? <Pressable {...option} /> : <Card {...option} shadow={!selected} />;
}
