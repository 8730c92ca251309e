import { Column, Image, RightShape } from '@/components';
import { withAlpha } from '@/core/theme';
import { CoupleGameBackground } from '@/features/shared';
import { NotificationType } from '@contract/content';

const GAMES: readonly unknown[] = [
  NotificationType.CoupleGameAnswered,
  NotificationType.CoupleGameCompleted,
];
const TIPS: readonly unknown[] = [
  NotificationType.TipSuggested,
  NotificationType.TipSuggestionThanked,
  NotificationType.TipAnswered,
];

interface Props {
  image?: string;
  type?: NotificationType;
  /** The colour of a tip. */
  hex?: string;
}

/** The picture of an item, on the ground that items of its kind have everywhere. */
export function ChatPreviewImage({ image = '', type, hex }: Props) {
  const source = { uri: image };
  if (GAMES.includes(type)) {
    return (
      <Column inline="w:48 h:48 br:4 ov:hidden">
        <CoupleGameBackground tiny>
          <Column inline="@fill @center">
            <Image source={source} placeholder={false} inline="w:40 h:40 br:4" />
          </Column>
        </CoupleGameBackground>
      </Column>
    );
  }
  if (TIPS.includes(type) && hex) {
    return (
      <Column inline="w:48 h:48 br:4 ov:hidden">
        <Column inline="@fill" style={{ backgroundColor: withAlpha(hex, 0.25) }} />
        <RightShape color={hex} width={38} height={55} inline="pos:absolute t:8 l:5" />
        <Image source={source} placeholder={false} inline="w:48 h:48 br:4" />
      </Column>
    );
  }
  return <Image source={source} inline="w:48 h:48 br:4" />;
}
