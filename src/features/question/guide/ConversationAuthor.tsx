import { memo } from 'react';

import { Label, Pressable } from '@/components';
import { Colors } from '@/core/theme';
import { useScreenNavigation } from '@/navigation/routes';
import type { Guide } from '@contract/content';

/** The expert who guides through a conversation. A press opens their page. */
export const ConversationAuthor = memo(function ConversationAuthor({
  author,
}: Pick<Guide, 'author'>) {
  const { goToExpert } = useScreenNavigation();
  return (
    <Pressable
      onPress={() => goToExpert(author.id)}
      inline="h:60 jc:center ph:20 bg:@light bbw:1 bbc:@borderColor"
    >
      <Label
        caption1
        color={Colors.primaryColor}
        tr="guided-conversations.author_name"
        trOptions={{ name: author.name }}
        inline="mb:6"
      />
      <Label caption2 lightest numberOfLines={1}>
        {author.headline}
      </Label>
    </Pressable>
  );
});
