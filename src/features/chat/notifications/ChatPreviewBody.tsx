import { Column, Image, Label, Pressable, RightShape, Row } from '@/components';
import { withAlpha } from '@/core/theme';
import { CoupleGameBackground } from '@/features/shared';
import { NotificationType } from '@contract/content';

interface Props {
  heading?: string;
  body?: string;
  image?: string;
  type?: NotificationType;
  color?: { hex: string };
  /** Inside a quote. */
  transparent?: boolean;
  onPress?: () => void;
  onLongPress?: () => void;
}

/** An item as chat messages show it: its picture, what it is and its title. */
export function ChatPreviewBody(props: Props) {
  const { heading, body, image, type, color, transparent = false, onPress, onLongPress } = props;
  const card = (
    <Row
      inline={[
        'fg:1 fs:1 mnw:200 pr:20 br:10',
        transparent ? 'p:0' : 'pt:6 pb:6 pl:6 bg:@backgroundColor',
      ]}
    >
      <ChatPreviewImage image={image} type={type} hex={color?.hex} />
      <Column inline="f:1 ml:10">
        <Label caption2 white={transparent}>
          {heading}
        </Label>
        <Label bodyBold white={transparent} numberOfLines={1} inline="mt:2">
          {body}
        </Label>
      </Column>
    </Row>
  );
  if (!onPress) return card;
  return (
    <Pressable testID="chat_preview_cta" onPress={onPress} onLongPress={onLongPress}>
      {card}
    </Pressable>
  );
}

const GAMES: readonly unknown[] = [
  NotificationType.CoupleGameAnswered,
  NotificationType.CoupleGameCompleted,
];
const TIPS: readonly unknown[] = [
  NotificationType.TipSuggested,
  NotificationType.TipSuggestionThanked,
  NotificationType.TipAnswered,
];

interface ImageProps {
  image?: string;
  type?: NotificationType;
  /** The colour of an exercise. */
  hex?: string;
}

/** The picture of an item, on the background that its kind has throughout the app. */
function ChatPreviewImage({ image = '', type, hex }: ImageProps) {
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
