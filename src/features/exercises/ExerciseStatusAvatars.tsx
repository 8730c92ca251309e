import { Column, IconBadge, Row } from '@/components';
import { Colors } from '@/core/theme';
import { UserAvatar } from '@/features/shared';
import type { ExerciseStatus } from '@contract/content';

const SIZE = 30;

function ExerciseAvatar({ isUser, hasAnswer }: { isUser?: boolean; hasAnswer: boolean }) {
  return (
    <Column inline={isUser ? 'w:30 h:30 z:1 mr:-8' : 'w:30 h:30'}>
      <UserAvatar isUser={isUser} size={SIZE} />
      <IconBadge
        icon={hasAnswer ? 'doneIcon' : 'watchIcon'}
        color={hasAnswer ? Colors.tertiaryColor : Colors.passion3}
        size={12}
        iconSize={10}
        bw={0}
        offset={0}
      />
    </Column>
  );
}

/** Who has read an exercise, and who has answered it too. */
export function ExerciseStatusAvatars({ status: { user, partner } }: { status: ExerciseStatus }) {
  return (
    <Row>
      {user.completed || user.answer ? (
        <ExerciseAvatar isUser hasAnswer={Boolean(user.answer)} />
      ) : null}
      {partner?.completed || partner?.answer ? (
        <ExerciseAvatar hasAnswer={Boolean(partner.answer)} />
      ) : null}
    </Row>
  );
}
