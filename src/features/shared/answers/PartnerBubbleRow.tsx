import { memo } from 'react';
import type { ViewProps } from 'react-native';

import { Column, Label, Loading, Lottie, Row } from '@/components';
import { Colors } from '@/core/theme';
import locked from '@assets/animations/locked.json';

import { UserAvatar } from '../avatars/UserAvatar';
import { PartnerBubbleTip } from './BubbleTip';
import { EditedTag } from './EditedTag';
import { ReactionPrompt } from './Reactions';

const LockedAnswer = () => (
  <Row>
    <Lottie source={locked} size={32} />
    <Label caption1 white tr="conversations.answer_locked" />
  </Row>
);

interface PartnerBubbleRowProps extends ViewProps {
  /** Empty while it is being fetched. */
  answer: string;
  /** Hidden until the user has answered. */
  showLocked?: boolean;
  /** The first of several consecutive bubbles, which has an avatar and a tail. */
  first?: boolean;
  /** The user's reaction to this answer. */
  reaction?: string;
  addReaction?: () => void;
  edited?: boolean;
}

export const PartnerBubbleRow = memo(function PartnerBubbleRow({
  answer,
  showLocked,
  first,
  reaction,
  addReaction,
  edited,
  ...row
}: PartnerBubbleRowProps) {
  const isMarked = Boolean(edited && !showLocked);
  return (
    <Column inline="bg:@backgroundColor ph:20" {...row}>
      <Row top inline={[first ? '' : 'pt:4', { 'mb:8': edited }]}>
        {first ? (
          <>
            <UserAvatar size={40} inline="mr:4" />
            <Column inline="mt:20">
              <PartnerBubbleTip />
            </Column>
          </>
        ) : null}
        <Column
          inline={[
            'fs:1 bg:@highlight br:16 pt:10 ph:16 pb:10',
            first ? 'btlr:0 mt:20' : 'ml:56',
            // Room for the tag, which would cover a short answer otherwise.
            { 'mnw:100': isMarked },
          ]}
        >
          {showLocked ? (
            <LockedAnswer />
          ) : answer ? (
            <Label caption1 white>
              {answer}
            </Label>
          ) : (
            <Loading transparent color={Colors.light} inline="w:32 h:32" />
          )}
          <EditedTag visible={isMarked} />
        </Column>
      </Row>
      <ReactionPrompt
        partner
        reaction={reaction}
        addReaction={showLocked || !answer ? undefined : addReaction}
      />
    </Column>
  );
});
