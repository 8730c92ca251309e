import { Bullet, Button, Column, Gap, Label, ScrollView, type PageProps } from '@/components';
import { Colors } from '@/core/theme';
import { StepsGap } from '@/features/shared';

export const BeginPage = ({ next }: Partial<PageProps>) => (
  <Column inline="f:1">
    <ScrollView bounces={false} inline="f:1 ph:20">
      <StepsGap />
      <Label title1Bold accessibilityRole="header" tr="weekly-quiz.begin_title" inline="mv:30" />
      <Bullet color={Colors.passion3} tr="weekly-quiz.begin_bullet_1" />
      <Bullet color={Colors.passion3} tr="weekly-quiz.begin_bullet_2" />
    </ScrollView>
    <Button tr="weekly-quiz.begin_cta" onPress={() => next?.()} inline="mh:20 mt:10" />
    <Gap bottom />
  </Column>
);
BeginPage.displayName = 'Begin';
