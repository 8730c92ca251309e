import { Column, Label, Pressable, Row } from '@/components';
import type { NotificationType } from '@contract/content';

import { ChatPreviewImage } from './ChatPreviewImage';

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
        'fg:1 mnw:200 pr:20 br:10',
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
