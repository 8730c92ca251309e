import { memo, type ReactNode, useContext } from 'react';
import { Text, type TextProps } from 'react-native';

import { SettingsContext } from '@/core/settings';
import { type TextKey, type TextOptions, useTranslation } from '@/core/texts';

import { type LabelLook, labelStyle } from './labelStyle';

const plain = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz';
const accented = 'ÅƁÇĐÉƑĜĤÎĴĶĻṀÑÖÞǪŔŠŢÛṼŴẊÝŽåƀçđéƒĝĥîĵķļɱñöþǫŕšţûṽŵẋýž';

const lookAlike = new Map(
  Array.from(plain, (letter, index) => {
    const accentedLetter = Array.from(accented)[index] as string;
    return [
      letter,
      'aeou'.includes(letter.toLowerCase()) ? accentedLetter.repeat(3) : accentedLetter,
    ];
  }),
);

/** Longer and foreign, yet readable: shows texts that don't fit and texts that skip the tables. */
const pseudolocalise = (text: string) =>
  text.replace(/[a-z]/gi, letter => lookAlike.get(letter) ?? letter);

/** Texts show outside the settings' provider too, as on the screen after a crash. */
const usePseudolocalisation = () =>
  Boolean(useContext(SettingsContext)?.settings.pseudolocalizationEnabled);

export interface LabelProps extends Omit<TextProps, 'style' | 'children'>, LabelLook {
  /** Key of the text to show, with the values to fill in; `children` are shown without it. */
  tr?: TextKey;
  trOptions?: TextOptions;
  children?: ReactNode;
}

export const Label = memo(function Label(props: LabelProps) {
  const { tr, trOptions, children, inline: _inline, style: _style, ...rest } = props;
  const t = useTranslation();
  const isPseudolocalised = usePseudolocalisation();

  const content = tr ? t(tr, trOptions) : children;
  const isText = typeof content === 'string';
  if (!isText && typeof content !== 'number' && !Array.isArray(content)) return null;

  return (
    <Text
      maxFontSizeMultiplier={1.3}
      allowFontScaling={!props.largeTitle}
      {...rest}
      style={labelStyle(props)}
    >
      {isText && isPseudolocalised ? pseudolocalise(content) : content}
    </Text>
  );
});
