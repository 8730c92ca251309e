import { memo } from 'react';

import { Filler, ImageIcon, Label, Pressable, Row } from '@/components';
import { useTranslation } from '@/core/texts';
import { Colors } from '@/core/theme';

export const QUESTION_NAVIGATOR_HEIGHT = 54;

interface Props {
  title: string;
  prev?: () => void;
  next?: () => void;
  /** "light" on a picture, "dark" on white. */
  theme: 'light' | 'dark';
}

/** Buttons to the previous and the next question of a pack. */
export const QuestionNavigator = memo(function QuestionNavigator(props: Props) {
  const { title, prev, next, theme } = props;
  const isLight = theme === 'light';
  const color = isLight ? Colors.light : Colors.dark;
  const t = useTranslation();
  return (
    <Row
      inline={['p:16', isLight ? 'btw:1 btc:@lightGrey/20' : '']}
      style={{ height: QUESTION_NAVIGATOR_HEIGHT }}
    >
      {prev ? (
        <Pressable
          testID="go_to_prev_question_cta"
          accessibilityLabel={t('packs.previous')}
          onPress={prev}
          hitSlop={12}
          inline="w:80 mnh:20 ai:flex-start"
        >
          <ImageIcon icon="caretIcon" color={color} />
        </Pressable>
      ) : (
        <Filler width={90} />
      )}
      <Label callout center color={color} inline="f:1">
        {title}
      </Label>
      {next ? (
        <Pressable
          testID="go_to_next_question_cta"
          accessibilityLabel={t('packs.next')}
          onPress={next}
          hitSlop={12}
          inline="w:80 mnh:20 ai:flex-end"
        >
          <ImageIcon icon="caretIcon" rotate={180} color={color} />
        </Pressable>
      ) : (
        <Filler width={90} />
      )}
    </Row>
  );
});
