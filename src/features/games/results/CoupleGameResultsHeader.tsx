import { memo } from 'react';

import { Card, Column, Filler, Image, Label, Row } from '@/components';
import { ImageSources } from '@/components/pictures';
import { useCurrentPairing } from '@/core/profile';
import { Colors, withAlpha } from '@/core/theme';
import { HighlightLabel, UserAvatar } from '@/features/shared';
import { android } from '@/lib/config';
import type { CoupleGameResults } from '@contract/content';

import { ResultsBackground, UserSparkle, WinnerRibbon } from './podiumArt';
import { scoresToState, WinnerState } from './winner';

const { Winner, Loser, Draw, TopScoreDraw } = WinnerState;

const PODIUM_HEIGHTS = { [Winner]: 90, [TopScoreDraw]: 90, [Draw]: 70, [Loser]: 60 };

const colorOf = (isUser: boolean) => (isUser ? Colors.primaryColor : Colors.highlight);

interface PlayerProps {
  state: WinnerState;
  isUser: boolean;
}

/** Pictures, because emoji look different on each phone. */
function ResultEmoji({ state, isUser }: PlayerProps) {
  if (state === Draw) return null;
  const { source, place, angle } = {
    [Loser]: { source: ImageSources.crying, place: { bottom: 25, left: 10 }, angle: 10 },
    [Winner]: { source: ImageSources.trophy, place: { top: 20, right: 10 }, angle: -15 },
    [TopScoreDraw]: {
      source: ImageSources.heart,
      place: { top: 25, [isUser ? 'right' : 'left']: -10 },
      angle: isUser ? 10 : -10,
    },
  }[state];
  return (
    <Image
      source={source}
      placeholder={false}
      inline="pos:absolute w:32 h:32"
      style={{ ...place, transform: [{ rotate: `${angle}deg` }] }}
    />
  );
}

interface ResultProps extends PlayerProps {
  name: string;
  score: number;
  total: number;
}

/** One player's result, on a podium. */
function UserResult({ state, isUser, name, score, total }: ResultProps) {
  const color = colorOf(isUser);
  const height = PODIUM_HEIGHTS[state];
  const isWinner = state === Winner;
  return (
    <Column inline="as:flex-end ai:center fs:1">
      {/* The negative margins let the rays extend beyond the podium, which is narrow on a small phone. */}
      <Column inline="h:100 w:100 @center mb:-16 mh:-10 z:1">
        {isWinner ? <UserSparkle color={Colors.passion3} /> : null}
        {state === TopScoreDraw ? <UserSparkle color={withAlpha(color, 0.3)} /> : null}
        <UserAvatar isUser={isUser} size={50} />
        <ResultEmoji state={state} isUser={isUser} />
      </Column>
      <Column inline="w:118 mxw:100% btlr:10 btrr:10 bg:@light" style={{ height }}>
        <Column inline="@fill btlr:10 btrr:10 o:0.5" style={{ backgroundColor: color }} />
        {isWinner ? (
          <Column inline="pos:absolute t:0 l:-20 r:-20 ai:center">
            <WinnerRibbon />
          </Column>
        ) : null}
        <Column
          inline="as:center h:16 br:8 m:6 ph:8 jc:center mxw:90%"
          style={{ backgroundColor: isWinner ? Colors.light : color }}
        >
          <Label caption2Semibold numberOfLines={1} white={!isWinner}>
            {name}
          </Label>
        </Column>
        <Row
          inline={[
            'as:center h:24 br:12 ph:10 bg:@light ai:flex-end mt:auto mb:8 @lowShadow',
            { 'pb:2': !android() },
          ]}
        >
          <Label bodyBold color={color}>
            {score}
          </Label>
          <Label caption2 color={color}>
            /{total}
          </Label>
        </Row>
      </Column>
    </Column>
  );
}

function ResultsTitle({ state, isUser, name }: PlayerProps & { name: string }) {
  if (state === Winner) {
    return (
      <HighlightLabel
        title2Bold
        center
        tr="game.results_title_winner"
        trOptions={{ name }}
        highlight={name}
        highlightProps={{ title2Bold: true, color: colorOf(isUser) }}
      />
    );
  }
  const isMatch = state === TopScoreDraw;
  return (
    <Label
      title2Bold
      center
      tr={isMatch ? 'game.results_title_match' : 'game.results_title_draw'}
    />
  );
}

interface Props extends Pick<CoupleGameResults, 'userScore' | 'partnerScore' | 'total'> {
  /** For use on a background of its own. */
  hideBackground?: boolean;
  /** Horizontal padding. */
  ph?: number;
}

/** Shows which partner knows the other better. */
export const CoupleGameResultsHeader = memo(function CoupleGameResultsHeader({
  userScore,
  partnerScore,
  total,
  hideBackground = false,
  ph = 28,
}: Props) {
  const { name, partnerName } = useCurrentPairing();
  const [user, partner] = scoresToState({ userScore, partnerScore, total });
  const hasUserWon = user === Winner;
  return (
    <Card
      shadow={!hideBackground}
      inline="ov:hidden mnh:218 pt:16 ai:center"
      style={{ paddingHorizontal: ph }}
    >
      {hideBackground ? null : <ResultsBackground />}
      <Column inline="fg:1 jc:center">
        <ResultsTitle
          state={hasUserWon ? user : partner}
          isUser={hasUserWon}
          name={hasUserWon ? name : partnerName}
        />
      </Column>
      <Row inline="as:stretch">
        <Filler />
        <UserResult isUser name={name} score={userScore} total={total} state={user} />
        <Column inline="fg:1 as:flex-start mt:32">
          {user === Draw ? (
            <Image source={ImageSources.scale} placeholder={false} inline="w:32 h:32 mh:4" />
          ) : null}
        </Column>
        <UserResult
          isUser={false}
          name={partnerName}
          score={partnerScore}
          total={total}
          state={partner}
        />
        <Filler />
      </Row>
    </Card>
  );
});
