import { Column, Illustrations, Image, Label } from '@/components';
import type { TextKey } from '@/core/texts';

interface Props {
  picture: number;
  title: TextKey;
  body: TextKey;
}

const EmptyList = ({ picture, title, body }: Props) => (
  <Column inline="ai:center pv:20 ph:50">
    <Image source={picture} placeholder={false} inline="w:150 h:150" />
    <Label bodyBold center tr={title} inline="mt:20 mb:10" />
    <Label caption1 center tr={body} />
  </Column>
);

export const EmptyUnanswered = () => (
  <EmptyList
    picture={Illustrations.allCompleted()}
    title="explore.empty_unanswered_title"
    body="explore.empty_unanswered_body"
  />
);

export const EmptyAnswered = () => (
  <EmptyList
    picture={Illustrations.noAnswers()}
    title="explore.empty_answered_title"
    body="explore.empty_answered_body"
  />
);
