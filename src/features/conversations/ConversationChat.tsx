import { Column, ImageIcon, Label, Loading } from '@/components';
import { Colors } from '@/core/theme';
import { ChatTabStatus } from '@contract/content';

/** What stands below the Discuss tab. */
export function ConversationChat({ status }: { status: ChatTabStatus }) {
  if (status === ChatTabStatus.unlocked) return <Loading inline="f:1" />;
  return (
    <Column inline="f:1 @center p:50 bg:@backgroundColor">
      <ImageIcon icon="unlockIcon" size={54} color={Colors.textColorLight} />
      <Label title2 center tr="discuss.locked" color={Colors.textColorLight} inline="mt:8" />
    </Column>
  );
}
