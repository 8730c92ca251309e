import { Dimensions } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { Colors, Styles, parseInline } from '@/core/theme';
import type { FlatStyle, InlineStyle } from '@/core/theme';

const { cardShadow, noShadow } = Styles;

/** In the order in which they count: the first that is set decides. */
const schemes = {
  primary: { background: Colors.primaryColor, label: Colors.light, shadow: cardShadow },
  secondary: { background: Colors.secondaryColor, label: Colors.light, shadow: cardShadow },
  highlight: { background: Colors.highlight, label: Colors.light, shadow: cardShadow },
  green: { background: Colors.tertiaryColor, label: Colors.light, shadow: cardShadow },
  white: { background: Colors.light, label: Colors.primaryColor, shadow: cardShadow },
  whiteDark: { background: Colors.light, label: Colors.dark, shadow: cardShadow },
  transparent: { background: Colors.transparent, label: Colors.light, shadow: noShadow },
  transparentDark: { background: Colors.transparent, label: Colors.dark, shadow: noShadow },
};

type Scheme = keyof typeof schemes;

export interface ButtonLook extends Partial<Record<Scheme, boolean>> {
  textColor?: string;
  color?: string;
  /** Dark with a light label, whatever the other colours. */
  dark?: boolean;
  light?: boolean;
  noShadow?: boolean;
  short?: boolean;
  /** Keeps the system's bar at the bottom of the screen free. */
  below?: boolean;
  disabled?: boolean;
  loading?: boolean;
  /** Applied before the button's own style, which wins. */
  style?: StyleProp<ViewStyle>;
  /** Applied after the button's own style, so it wins. */
  inline?: InlineStyle;
}

const base: ViewStyle = {
  alignItems: 'center',
  justifyContent: 'center',
  minWidth: Math.min(Dimensions.get('screen').width * 0.42, 160),
};

export function buttonColours(look: ButtonLook) {
  const named = (Object.keys(schemes) as Scheme[]).find(name => look[name]) ?? 'primary';
  const { background, label, shadow } = schemes[named];
  const own = { background: look.color ?? background, label: look.textColor ?? label };
  if (look.dark) Object.assign(own, { background: Colors.dark, label: Colors.light });
  else if (look.light) Object.assign(own, { background: Colors.light, label: Colors.dark });
  return { ...own, shadow: look.noShadow ? noShadow : shadow };
}

/** Turns a fixed height into a minimum height, so that larger type has room to wrap. */
const growing = ({ height, minHeight = height, ...style }: FlatStyle): FlatStyle => ({
  ...style,
  minHeight,
});

export function extractStyle(look: ButtonLook, safeBottom: number) {
  const { background, label, shadow } = buttonColours(look);
  const computed: ViewStyle[] = [
    base,
    shadow,
    {
      backgroundColor: background,
      height: look.short ? 44 : 50,
      borderRadius: look.short ? 22 : 25,
    },
    look.disabled || look.loading ? { opacity: look.loading ? 0.8 : 0.4 } : {},
    look.below ? { marginBottom: safeBottom } : {},
  ];
  const container = growing(parseInline(undefined, look.style, computed, parseInline(look.inline)));
  if (!look.disabled) return { container, label };

  // Only the background fades, not the label. So the background becomes a separate layer.
  const { borderRadius, backgroundColor, opacity } = container;
  return {
    container: { ...container, backgroundColor: Colors.backgroundColor, opacity: 1 },
    label,
    disabledLayer: { ...Styles.fill, borderRadius, backgroundColor, opacity },
  };
}
