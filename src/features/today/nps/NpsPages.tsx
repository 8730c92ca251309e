import { useState } from 'react';
import { Platform } from 'react-native';

import { Button, Column, Filler, Label, Pressable, Row, TextArea } from '@/components';
import { useTranslation } from '@/core/texts';
import { Colors, Typography } from '@/core/theme';

const { caption1 } = Typography(Colors);

/** Safari zooms into the page, and stays there, when a field with a smaller text gets the focus. */
const fieldText = Platform.OS === 'web' ? { ...caption1, fontSize: 16, lineHeight: 18 } : caption1;

interface CellProps {
  score: number;
  isChosen: boolean;
  onPress: () => void;
}

const Cell = ({ score, isChosen, onPress }: CellProps) => (
  <Pressable
    accessibilityRole="radio"
    aria-checked={isChosen}
    accessibilityLabel={String(score)}
    onPress={onPress}
    inline={[
      'f:1 h:48 @center bc:@primaryColor',
      score < 10 && 'brw:1',
      isChosen && 'bg:@primaryColor',
    ]}
  >
    <Label callout color={isChosen ? Colors.backgroundColor : Colors.primaryColor}>
      {score}
    </Label>
  </Pressable>
);

export function NpsOne({ onContinue }: { onContinue: (score: number) => void }) {
  const [chosen, setChosen] = useState<number>();
  return (
    <Column inline="fg:1 ph:20">
      <Label title2Bold center tr="nps.nps_intro_prompt" inline="mb:24" />
      <Row role="radiogroup" inline="bw:1 br:4 ov:hidden bc:@primaryColor">
        {Array.from({ length: 11 }, (_, score) => (
          <Cell
            key={score}
            score={score}
            isChosen={score === chosen}
            onPress={() => setChosen(score)}
          />
        ))}
      </Row>
      <Row between inline="mt:8 mb:24 ai:flex-start">
        <Label caption2 tr="nps.nps_not_likely" inline="mxw:80" />
        <Label caption2 tr="nps.nps_likely" inline="mxw:80 ta:right" />
      </Row>
      <Filler />
      <Button
        tr="nps.nps_intro_cta"
        disabled={chosen === undefined}
        onPress={() => {
          if (chosen !== undefined) onContinue(chosen);
        }}
      />
    </Column>
  );
}

interface TwoProps {
  isSending: boolean;
  onSubmit: (text: string) => void;
}

export function NpsTwo({ isSending, onSubmit }: TwoProps) {
  const t = useTranslation();
  const [text, setText] = useState('');
  return (
    <Column inline="fg:1 ph:20">
      <Label title2Bold center tr="nps.nps_prompt" inline="mb:24" />
      <Column inline="h:150 p:10 mb:24 br:4 bg:@primaryColorLight">
        <TextArea
          value={text}
          onChangeText={setText}
          placeholder={t('nps.nps_placeholder')}
          numberOfLines={7}
          style={[fieldText, { flex: 1, textAlignVertical: 'top' }]}
        />
      </Column>
      <Filler />
      <Button tr="nps.nps_cta" loading={isSending} onPress={() => onSubmit(text.trim())} />
    </Column>
  );
}
