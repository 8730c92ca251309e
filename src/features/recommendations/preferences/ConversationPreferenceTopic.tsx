import { useEffect, useState } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { Checkbox, Column, Image, ImageIcon, Label, Pressable, Row } from '@/components';
import { Colors } from '@/core/theme';
import type { PreferenceTopic } from '@contract/preferences';

const MAX_HEIGHT = 500;

interface Props {
  topic: PreferenceTopic;
  isSelected: boolean;
  onChange: () => void;
}

/** A topic to tick, with a description to unfold. */
export function ConversationPreferenceTopic({ topic, isSelected, onChange }: Props) {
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
