import { Button, Column, Gap, Label, openLink, QueryView } from '@/components';
import { getCurrentLocale } from '@/core/texts';
import { Colors } from '@/core/theme';
import { suggestTopicLinks } from '@/lib/config';

import { ConversationPreferenceTopic } from './ConversationPreferenceTopic';
import type { Preferences } from './usePreferences';

function SuggestTopic() {
  // The profile names no language until the user has chosen one.
  const language = getCurrentLocale();
  const link = language && suggestTopicLinks[language];
  return link ? (
    <Button
      transparent
      icon="addIcon"
      iconSize={20}
      textColor={Colors.primaryColor}
      tr="preferences.set_up_page_suggest–topic"
      onPress={() => openLink(link)}
    />
  ) : null;
}

interface Props {
  preferences: Preferences;
  withTitle?: boolean;
  withSuggestTopic?: boolean;
}

/** The topics to choose from. */
export const ConversationPreferences = ({
  preferences: { selected, toggle, ...query },
  withTitle,
  withSuggestTopic,
}: Props) => (
  <Column inline="f:1">
    {withTitle ? (
      <Column inline="mh:30 mt:10 mb:20">
        <Label title1Bold accessibilityRole="header" tr="preferences.set_up_page_title" />
        <Label body tr="preferences.set_up_page_subtitle" inline="mt:20" />
      </Column>
    ) : null}
    <Column inline="fg:1 p:20 bg:@backgroundColor">
      <QueryView {...query} source="conversation_preferences">
        {topics => (
          <>
            {topics.map(topic => (
              <ConversationPreferenceTopic
                key={topic.id}
                topic={topic}
                isSelected={selected.includes(topic.id)}
                onChange={() => toggle(topic.id)}
              />
            ))}
            {withSuggestTopic ? <SuggestTopic /> : null}
          </>
        )}
      </QueryView>
      <Gap bottom />
      {/* Lets the last topic scroll out from under the button. */}
      <Gap height={60} />
    </Column>
  </Column>
);

export const ConversationPreferencesButton = ({
  preferences: { hasChanged, isSaving, submit },
}: Pick<Props, 'preferences'>) => (
  <Button
    below
    tr="preferences.set_up_page_cta"
    disabled={!hasChanged}
    loading={isSaving}
    onPress={submit}
    inline="mh:20"
  />
);
