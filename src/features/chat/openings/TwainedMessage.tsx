import { Column, Label } from '@/components';
import { useCurrentPairing } from '@/core/profile';
import { UserAvatars } from '@/features/shared';

export function TwainedMessage() {
  const { partnerName } = useCurrentPairing();
  return (
    <Column inline="ai:center pv:16 ph:60">
      <UserAvatars showMe showPartner size={44} />
      <Label
        colorLight
        center
        tr="chat.twained_message"
        trOptions={{ name: partnerName }}
        inline="mt:10"
      />
    </Column>
  );
}
