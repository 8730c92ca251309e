import { memo } from 'react';
import { FadeOut } from 'react-native-reanimated';

import { Fade } from './Fade';
import type { FadeProps } from './Fade';

/** The children fade away as they appear. */
export const FadeOutComponent = memo(function FadeOutComponent(props: FadeProps) {
  return <Fade {...props} entering={FadeOut} opacity={0} />;
});
