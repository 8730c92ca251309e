import { Button, Column, Gap, ImageIcon, Label, type PageProps } from '@/components';
import { StepsGap } from '@/features/shared';

export const ReadyPage = ({ openResults }: Partial<PageProps> & { openResults: () => void }) => (
  <Column inline="f:1 ai:center">
    <StepsGap />
    <Column inline="w:90 h:90 br:45 @center bg:@primaryColor mt:40">
      <ImageIcon icon="doneIcon" size={60} light />
    </Column>
    <Label title2 center tr="weekly-quiz.analysing_ready" inline="mt:30 mxw:200" />
    <Column inline="as:stretch mt:auto mh:20">
      <Button tr="weekly-quiz.analysing_cta" onPress={openResults} />
      <Gap bottom />
    </Column>
  </Column>
);
ReadyPage.displayName = 'Ready';
