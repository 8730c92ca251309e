import { memo, type ReactElement } from 'react';

import type { TextKey, TextOptions } from '@/core/texts';
import { Colors } from '@/core/theme';

import { Button } from '../buttons/Button';
import type { IconName } from '../icons/iconNames';
import { ImageIcon } from '../icons/ImageIcon';
import { Column } from '../layout/boxes';
import { SvgBgHalf2, SvgBgHalf5 } from '../shapes';
import { Label } from '../text/Label';
import { Card } from './Card';

interface Scheme {
  background: string;
  outline: string;
  button?: { highlight?: boolean; light?: boolean; dark?: boolean };
  text?: string;
}

const schemes = {
  primary: { background: Colors.primaryColorLight, outline: Colors.primaryColorLighter },
  highlight: {
    background: Colors.primaryColorLight,
    outline: Colors.primaryColorLighter,
    button: { highlight: true },
  },
  dark: {
    background: Colors.primaryColor,
    outline: Colors.transparenterLight,
    button: { light: true },
    text: Colors.backgroundColor,
  },
  vibrant: { background: Colors.vibrant, outline: Colors.lightVibrant, button: { dark: true } },
  secondary: { background: Colors.secondaryColor, outline: Colors.light, button: { dark: true } },
} satisfies Record<string, Scheme>;

interface ActionCardProps {
  style?: keyof typeof schemes;
  icon?: IconName;
  /** In the circle when there is no `icon`. */
  IconComponent?: ReactElement;
  body?: TextKey;
  bodyTrOptions?: TextOptions;
  cta?: TextKey;
  onAction: () => void;
}

export const ActionCard = memo(function ActionCard(props: ActionCardProps) {
  const { style = 'primary', icon, IconComponent, body, bodyTrOptions, cta, onAction } = props;
  const { background, outline, button, text }: Scheme = schemes[style] ?? schemes.primary;
  return (
    <Card inline="ov:hidden mh:20 p:20" style={{ backgroundColor: background }}>
      <Column inline="pos:absolute t:-30 r:100">
        <SvgBgHalf2 fill={outline} />
      </Column>
      <Column inline="pos:absolute l:-50 b:-70">
        <SvgBgHalf5 fill={outline} />
      </Column>
      <Column inline="ai:center ph:16">
        <Column inline="w:48 h:48 br:25 bg:@light @center">
          {'icon' in props ? <ImageIcon icon={icon} size={32} /> : IconComponent}
        </Column>
      </Column>
      <Label
        callout
        center
        color={text}
        tr={body}
        trOptions={bodyTrOptions}
        inline="mt:10 mb:20 mh:20"
      />
      <Button {...button} tr={cta} onPress={onAction} />
    </Card>
  );
});
