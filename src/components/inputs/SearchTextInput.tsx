import { memo, useEffect, useRef, useState } from 'react';
import { StyleSheet, TextInput, type TextInputProps, type TextStyle } from 'react-native';

import { useDebounced } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { Colors, type InlineStyle, Typography } from '@/core/theme';
import { useEffectEvent } from '@/lib/hooks';

import { ImageIcon } from '../icons/ImageIcon';
import { Row } from '../layout/boxes';
import { Pressable } from '../pressing/Pressable';

function ClearButton({ onPress }: { onPress: () => void }) {
  const t = useTranslation();
  return (
    <Pressable
      testID="search_clear_cta"
      accessibilityLabel={t('accessibility.clear_search')}
      hitSlop={10}
      onPress={onPress}
      inline="w:24 h:24 br:12 bg:@black o:0.2 @center"
    >
      <ImageIcon icon="closeIcon" size={18} light />
    </Pressable>
  );
}

interface SearchTextInputProps extends Omit<TextInputProps, 'style' | 'value'> {
  /** Called 400 ms after the last change. */
  onSearch: (text: string) => void;
  onClear?: () => void;
  inline?: InlineStyle;
}

export const SearchTextInput = memo(function SearchTextInput({
  onSearch,
  onClear,
  defaultValue = '',
  inline,
  onChangeText,
  autoFocus,
  ...input
}: SearchTextInputProps) {
  const [text, setText] = useState(defaultValue);
  const [searched, setSearched] = useState(defaultValue);
  const searchNow = useEffectEvent((typed: string) => {
    // The text may have been replaced or cleared since.
    if (typed !== text) return;
    setSearched(typed);
    onSearch(typed);
  });
  const search = useDebounced(searchNow, 400);

  const [lastDefault, setLastDefault] = useState(defaultValue);
  if (defaultValue !== lastDefault) {
    setLastDefault(defaultValue);
    setSearched(defaultValue);
    // A term that was typed here only comes back, and by now the user may have typed on.
    if (defaultValue && defaultValue !== searched) setText(defaultValue);
  }

  // Browsers can't focus an element that is still fading in.
  const field = useRef<TextInput>(null);
  useEffect(() => {
    if (!autoFocus) return undefined;
    const frame = requestAnimationFrame(() => field.current?.focus());
    return () => cancelAnimationFrame(frame);
  }, [autoFocus]);

  const change = (changed: string) => {
    setText(changed);
    search.call(changed);
    onChangeText?.(changed);
  };
  const clear = () => {
    setText('');
    onClear?.();
  };

  return (
    <Row inline={['br:20 bg:@primaryColorLight mnh:40 ph:8', inline]}>
      <ImageIcon icon="exploreIcon" />
      <TextInput
        ref={field}
        accessibilityLabel={input.placeholder}
        placeholderTextColor={Colors.textColorLightest}
        inputMode="search"
        autoCapitalize="none"
        returnKeyType="search"
        {...input}
        value={text}
        onChangeText={change}
        style={[styles.input, ellipsis]}
      />
      {text ? <ClearButton onPress={clear} /> : null}
    </Row>
  );
});

/** Browsers cut a long placeholder off without it. */
const ellipsis = { textOverflow: 'ellipsis' } as TextStyle;

const styles = StyleSheet.create({
  input: {
    ...Typography(Colors).callout,
    flex: 1,
    minWidth: 0,
    marginLeft: 8,
    textAlignVertical: 'center',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
