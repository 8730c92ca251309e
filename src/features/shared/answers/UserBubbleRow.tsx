import { memo } from 'react';
import type { ViewProps } from 'react-native';

import { Column, ImageIcon, Label, Row, TouchableOpacity } from '@/components';
import { vibrateMedium } from '@/components/haptics';
import { useTranslation } from '@/core/texts';

import { UserAvatar } from '../avatars/UserAvatar';
import { UserBubbleTip } from './BubbleTip';
import { EditedTag } from './EditedTag';
import { ReactionPrompt } from './Reactions';

const SLOP = { top: 14, right: 14, bottom: 14, left: 14 };

function AnswerMenu({ onEdit }: { onEdit?: () => void }) {
  const t = useTranslation();
  const press = () => {
    vibrateMedium();
    onEdit?.();
  };
  return (
    <TouchableOpacity
      accessibilityLabel={t('accessibility.more')}
      hitSlop={SLOP}
      disabled={!onEdit}
      onPress={press}
    >
      <ImageIcon icon="moreIcon" rotate={90} size={20} color="textColorLightest" />
    </TouchableOpacity>
  );
}

interface UserBubbleRowProps extends ViewProps {
  answer: string;
  partnerName?: string;
  /** The first of several consecutive bubbles, which has an avatar and a tail. */
  first?: boolean;
  /** The partner's reaction to this answer. */
  reaction?: string;
  edited?: boolean;
  onEdit?: () => void;
  editable?: boolean;
}

export const UserBubbleRow = memo(function UserBubbleRow({
  answer,
  partnerName,
  first,
  reaction,
  edited,
  onEdit,
  editable = true,
  ...row
}: UserBubbleRowProps) {
  return (
    <Column inline="bg:@backgroundColor ph:20" {...row}>
      <Row top inline={['jc:flex-end', first ? 'pt:20' : 'pt:4', { 'mb:8': edited }]}>
        <Column
          inline={[
            'fd:row ai:flex-start fs:1 bg:@primaryColorLight br:16 pt:6 pl:16 pr:8',
            first ? 'btrr:0 mt:20' : 'mr:56',
            edited ? 'pb:16' : 'pb:6',
          ]}
        >
          <Label caption1 inline="pv:4 mr:8">
            {answer}
          </Label>
          {editable ? <AnswerMenu onEdit={onEdit} /> : null}
          <EditedTag visible={edited} />
        </Column>
        {first ? (
          <>
            <Column inline="mt:20 mr:8">
              <UserBubbleTip />
            </Column>
            <UserAvatar isUser size={40} />
          </>
        ) : null}
      </Row>
      <ReactionPrompt reaction={reaction} name={partnerName} />
    </Column>
  );
});
