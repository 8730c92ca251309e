import type { LocalMessage } from 'stream-chat';

import { Column, Image, ImageIcon, Label, Row } from '@/components';
import { useTranslation } from '@/core/texts';
import { Colors, withAlpha } from '@/core/theme';

import type { ServiceFields } from '../channels/hiddenMessages';
import { ChatPreviewBody } from '../notifications/ChatPreviewBody';
import { styles } from './bubbleStyles';
import { isImage, PREVIEW_WIDTH, toUri } from './images';
import { LinkedText } from './LinkedText';
import { quotedText } from './messageTexts';

const AccentBar = () => <Column inline="w:4 mr:10 as:stretch bg:@secondaryColor btlr:4 bblr:4" />;

export type Quoted = Pick<LocalMessage, 'text' | 'user' | 'attachments' | 'type'> & ServiceFields;

interface Props {
  quoted: Quoted;
  /** Whether the quote is in the user's own message. */
  isMine: boolean;
  onLongPress?: () => void;
}

/** The message that is being replied to, shown above the text. */
export function QuotedMessage({ quoted, isMine, onLongPress }: Props) {
  const t = useTranslation();
  const { user, attachments = [], related_notification: notification } = quoted;
  const author = (
    <Label caption2 white inline="mb:4">
      {user?.name ?? ''}
    </Label>
  );
  const [firstImage] = attachments;

  return (
    <Column
      inline="br:10 p:6 mb:4 mh:6"
      // The user's own bubble is pale, so its quotes have to be darker for white text.
      style={{ backgroundColor: withAlpha(Colors.dark, isMine ? 0.7 : 0.3) }}
    >
      {isImage(attachments) ? (
        <Row>
          <Column inline="fg:1 fs:1">
            {author}
            <Row inline="mnh:28">
              <AccentBar />
              <ImageIcon icon="heartCameraIcon" size={16} color={Colors.light} />
              <Label caption1 white tr="chat.message_photo_preview" inline="ml:6 mr:20" />
            </Row>
          </Column>
          <Image
            source={{ uri: toUri(firstImage?.image_url ?? '', PREVIEW_WIDTH) }}
            inline="w:48 h:48 br:4"
          />
        </Row>
      ) : (
        <>
          {notification ? null : author}
          <Row>
            <AccentBar />
            {notification ? (
              <ChatPreviewBody
                transparent
                heading={notification.partner?.heading ?? notification.heading}
                body={notification.partner?.body ?? notification.body}
                image={notification.extras?.authorImage ?? notification.image}
                type={notification.type}
              />
            ) : (
              <LinkedText
                text={quotedText(quoted, t)}
                onLongPress={onLongPress}
                style={styles.quote}
              />
            )}
          </Row>
        </>
      )}
    </Column>
  );
}
