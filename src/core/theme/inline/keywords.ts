import { StyleSheet, type ViewStyle } from 'react-native';

import { Styles } from '../styles';

const { shadow, lowShadow, cardShadow, btnShadow, noShadow, mediumShadow, sheetShadow } = Styles;

export const keywords: { readonly [keyword: string]: ViewStyle | undefined } = {
  abs: { position: 'absolute', top: 0, left: 0, right: 0, bottom: 0 },
  fill: Styles.fill,
  center: { justifyContent: 'center', alignItems: 'center' },
  transparent: { backgroundColor: 'transparent' },
  top: { position: 'absolute', top: 0, left: 0, right: 0 },
  bottom: { position: 'absolute', bottom: 0, left: 0, right: 0 },
  shadow,
  lowShadow,
  cardShadow,
  btnShadow,
  noShadow,
  mediumShadow,
  sheetShadow,
  scrollShadow: Styles.scrollShadow,
  hair: { borderWidth: StyleSheet.hairlineWidth },
  bottomHair: { borderBottomWidth: StyleSheet.hairlineWidth },
};
