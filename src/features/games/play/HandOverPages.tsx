import type { ReactNode } from 'react';

import { Button, Column, Gap, Label, type PageProps } from '@/components';
import { useCurrentPairing } from '@/core/profile';
import { useTranslation, type TextKey } from '@/core/texts';
import { Colors } from '@/core/theme';
import { HighlightLabel, UserAvatar } from '@/features/shared';
import type { CoupleGameRecord } from '@contract/content';

import { CoupleGameEmojis } from '../CoupleGameEmojis';

interface Props extends Partial<PageProps> {
  game: CoupleGameRecord;
}

interface PageContent extends Props {
  isUser?: boolean;
  cta: TextKey;
  children: ReactNode;
}

const HandOverPage = ({ game, isUser, cta, next, children }: PageContent) => (
  <Column inline="f:1 bg:@backgroundColor">
    <CoupleGameEmojis image={game.image.url} />
    <Column inline="f:1 @center ph:40">
      <UserAvatar isUser={isUser} size={70} />
      {children}
    </Column>
    <Button tr={cta} onPress={() => next?.()} inline="mh:20" />
    <Gap bottom />
  </Column>
);

/** Before the questions about the user. */
export const CoupleGameStart = (page: Props) => (
  <HandOverPage {...page} isUser cta="game.start_cta">
    <HighlightLabel
      title1Bold
      center
      accessibilityRole="header"
      tr="game.start_title"
      highlightTr="game.start_title_highlight"
      highlightProps={{ title1Bold: true, color: Colors.primaryColor }}
      inline="mt:30"
    />
    <Label body center tr="game.start_body" inline="mt:16" />
  </HandOverPage>
);
CoupleGameStart.displayName = 'CoupleGameStart';

/** Before the guesses about the partner. */
export function CoupleGamePartnerStart(page: Props) {
  const t = useTranslation();
  const { isTwained, partnerName } = useCurrentPairing();
  const name = isTwained ? partnerName : t('game.question_your_partner');
  return (
    <HandOverPage {...page} cta="game.partner_cta">
      <Label title1Bold center accessibilityRole="header" tr="game.partner_title" inline="mt:30" />
      <HighlightLabel
        body
        center
        tr="game.partner_body"
        trOptions={{ name }}
        highlight={name}
        highlightProps={{ bodyBold: true, color: Colors.highlight }}
        inline="mt:16"
      />
    </HandOverPage>
  );
}
CoupleGamePartnerStart.displayName = 'CoupleGamePartnerStart';
