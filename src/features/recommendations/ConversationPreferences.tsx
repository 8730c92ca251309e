import { useEffect, useState } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import {
  ButtonWithIcon,
  Checkbox,
  Column,
  Gap,
  Image,
  ImageIcon,
  Label,
  openLink,
  Pressable,
  QueryView,
  Row,
} from '@/components';
import { getCurrentLocale } from '@/core/texts';
import { Colors } from '@/core/theme';
import { suggestTopicLinks } from '@/lib/config';
import type { PreferenceTopic } from '@contract/preferences';

import type { Preferences } from './usePreferences';

function SuggestTopic() {
  // Use the language of the texts, as the profile has none until the user chooses one.
  const language = getCurrentLocale();
  const link = language && suggestTopicLinks[language];
  return link ? (
    <ButtonWithIcon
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
      <Column inline="mh:20 mt:10 mb:20">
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
      {/* Space at the end, so that the button doesn't cover the last topic. */}
      <Gap height={60} />
    </Column>
  </Column>
);

const MAX_HEIGHT = 500;

interface TopicProps {
  topic: PreferenceTopic;
  isSelected: boolean;
  onChange: () => void;
}

/** A topic with a checkbox and a description that can be expanded. */
function ConversationPreferenceTopic({ topic, isSelected, onChange }: TopicProps) {
  const { title, description, image } = topic;
  const [isOpen, setOpen] = useState(false);
  const opening = useSharedValue(0);
  const unfolding = useAnimatedStyle(() => ({
    maxHeight: opening.get() * MAX_HEIGHT,
    opacity: opening.get(),
  }));
  useEffect(() => {
    opening.set(withTiming(isOpen ? 1 : 0, { duration: 300 }));
  }, [isOpen, opening]);

  return (
    <Row inline="mb:10">
      <Column inline="f:1">
        <Pressable aria-expanded={isOpen} onPress={() => setOpen(!isOpen)}>
          <Animated.View
            style={{
              padding: 14,
              borderRadius: 4,
              borderWidth: 1,
              borderColor: Colors.borderColor,
              backgroundColor: isSelected ? Colors.primaryColorLighter : Colors.backgroundColor,
              transitionProperty: 'backgroundColor',
              transitionDuration: 100,
            }}
          >
            <Row>
              <Image image={image} placeholder={false} inline="w:20 h:20" />
              <Label callout inline="f:1 mh:12">
                {title}
              </Label>
              <ImageIcon icon="caretIcon" size={16} rotate={isOpen ? 90 : -90} />
            </Row>
            <Animated.View aria-hidden={!isOpen} style={[{ overflow: 'hidden' }, unfolding]}>
              <Label caption1 colorLight inline="pt:10">
                {description}
              </Label>
            </Animated.View>
          </Animated.View>
        </Pressable>
      </Column>
      <Checkbox
        size={20}
        checked={isSelected}
        accessibilityLabel={title}
        onChange={onChange}
        inline="ml:16"
      />
    </Row>
  );
}
