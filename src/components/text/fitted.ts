import { Platform } from 'react-native';

/** One line that shrinks to fit. Browsers can't shrink a text: there it may take a second line. */
export const fitted =
  Platform.OS === 'web' ? { numberOfLines: 2 } : { numberOfLines: 1, adjustsFontSizeToFit: true };
