import { baseColors } from './baseColors';
import { withAlpha } from './colorFunctions';

export const Colors = {
  textColor: baseColors.darkPurple,
  textColorLight: baseColors.darkGrey,
  textColorLightest: baseColors.Grey,
  backgroundColor: baseColors.backgroundColor,
  primaryColor: baseColors.Lilac,
  primaryColorLight: baseColors.paleLilac,
  primaryColorLighter: baseColors.paleFandango,
  secondaryColor: baseColors.paleAqua,
  tertiaryColor: baseColors.softGreen,
  tertiaryColorLight: baseColors.paleGreen,
  tertiaryDark: baseColors.harmony2,
  dark: baseColors.darkPurple,
  veryDark: baseColors.darkLilac,
  light: baseColors.white,
  lightGrey: baseColors.lightGrey,
  transparentDark: baseColors.transparentDarkPurple,
  transparentLight: baseColors.transparentWhite,
  transparenterLight: baseColors.transparenterWhite,
  highlight: baseColors.coral,
  lightHighlight: baseColors.paleCoral,
  vibrant: baseColors.salmon,
  lightVibrant: baseColors.paleSalmon,
  disabled: baseColors.Grey,
  navigationBackground: withAlpha(baseColors.white, 0.95),
  line: baseColors.paleLilac,
  overlay: baseColors.overlay,
  black: baseColors.black,
  transparentBlack: withAlpha(baseColors.black, 0.4),
  transparent: baseColors.transparent,
  borderColor: withAlpha(baseColors.darkPurple, 0.1),
  darkerBorderColor: withAlpha(baseColors.darkPurple, 0.3),
  passion3: baseColors.passion3,
  fandango: baseColors.fandango,
};

export type Palette = keyof typeof Colors;

/** The names of the roles, each under its own name. */
export const Palette = Object.fromEntries(Object.keys(Colors).map(role => [role, role])) as {
  readonly [Role in Palette]: Role;
};
