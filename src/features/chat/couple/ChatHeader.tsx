import type { Channel } from 'stream-chat';

import { Column, ImageIcon, Label, Row } from '@/components';
import { useCurrentPairing } from '@/core/profile';
import { useTranslation } from '@/core/texts';
import { useSafeDimensions } from '@/core/theme';
import { EnableNotificationsHeader, UserAvatar } from '@/features/shared';
import { useScreenNavigation } from '@/navigation/routes';

import { useChatOnline, useChatTyping } from './usePartnerPresence';

const ICON = 24;

export function ChatHeader({ channel }: { channel: Channel | undefined }) {
  const t = useTranslation();
  const isTyping = useChatTyping(channel);
  const isOnline = useChatOnline(channel);
  const { partnerName } = useCurrentPairing();
  const { goBack } = useScreenNavigation();
  const { top, headerHeight } = useSafeDimensions();

  return (
    <Column inline="@top">
      <Row
        inline="ph:20 bg:@backgroundColor bbw:1 bbc:@borderColor"
        style={{ height: headerHeight + top, paddingTop: top }}
      >
        <ImageIcon icon="backIcon" size={ICON} onPress={goBack} />
        <Row inline="f:1 jc:center ph:10">
          <Column>
            <UserAvatar size={24} />
            {isOnline ? (
              <Column inline="pos:absolute r:-3 b:-3 w:10 h:10 br:5 bw:2 bc:@light bg:@tertiaryColor" />
            ) : null}
          </Column>
          <Label headline numberOfLines={1} accessibilityRole="header" inline="ml:8">
            {isTyping ? t('chat.typing_title', { name: partnerName }) : partnerName}
          </Label>
        </Row>
        <Column style={{ width: ICON }} />
      </Row>
      <EnableNotificationsHeader />
    </Column>
  );
}
