import type { ReactNode } from 'react';

import { Column, ImageIcon, Label, Pressable, Row } from '@/components';
import { useTranslation } from '@/core/texts';
import { useFeatures } from '@/core/toggles';

import { UserAvatars } from '../avatars/UserAvatars';
import { BookmarkCardIcon } from '../bookmarks/BookmarkIcons';
import type { ItemStatus } from './itemStatus';

interface ContentRowProps extends Partial<Omit<ItemStatus, 'badge'>> {
  thumbnail?: ReactNode;
  title: string;
  subtitle: string;
  isGuided?: boolean;
  bookmarked?: boolean;
  onUnbookmark?: () => void;
  onPress?: () => void;
}

function UnreadMark({ unread = false }) {
  const t = useTranslation();
  const dot = { role: 'img', accessibilityLabel: t('misc.new_tag') } as const;
  return (
    <Column inline="w:20 h:68 @center">
      {unread ? <Column {...dot} inline="w:8 h:8 br:4 bg:@fandango" /> : null}
    </Column>
  );
}

/** An item in a list, always 100 points high. */
export function ContentRow({
  thumbnail,
  title,
  subtitle,
  isGuided,
  unread,
  completedByUser,
  completedByPartner,
  userStarted,
  partnerStarted,
  bookmarked,
  onUnbookmark,
  onPress,
}: ContentRowProps) {
  const t = useTranslation();
  const { hasBookmarks } = useFeatures();
  // For screen readers the row is a single button, so the bookmark's button
  // has to be an accessibility action.
  const unbookmark =
    hasBookmarks && bookmarked
      ? [{ name: 'unbookmark', label: t('packs.more_options_unbookmark') }]
      : undefined;
  return (
    <Pressable
      onPress={onPress}
      accessibilityActions={unbookmark}
      onAccessibilityAction={onUnbookmark}
      inline={unread ? 'bg:@primaryColorLighter' : 'bg:@backgroundColor'}
    >
      <Row inline="h:100">
        <UnreadMark unread={unread} />
        <Column inline="w:68">{thumbnail}</Column>
        {/* Larger texts may take up the space above and below the picture. */}
        <Column inline="f:1 ml:12 mnh:68 mxh:100% ov:hidden">
          <Label bodyBold numberOfLines={2}>
            {title}
          </Label>
          <Row inline="mt:4">
            {isGuided ? (
              <ImageIcon icon="videoIcon" size={16} color="textColorLightest" inline="mr:4" />
            ) : null}
            <Label caption1 lightest numberOfLines={1}>
              {subtitle}
            </Label>
          </Row>
        </Column>
        <Column inline="w:50 h:68 mr:16 ai:flex-end jc:space-between">
          <Column>
            {onUnbookmark ? (
              <BookmarkCardIcon bookmarked={bookmarked} onPress={onUnbookmark} />
            ) : null}
          </Column>
          <UserAvatars
            showCompleted
            size={24}
            showMe={completedByUser || userStarted}
            showPartner={completedByPartner || partnerStarted}
            {...{ userStarted, partnerStarted }}
          />
        </Column>
      </Row>
    </Pressable>
  );
}
