import { memo } from 'react';
import { FadeIn } from 'react-native-reanimated';

import { Fade } from './Fade';
import type { FadeProps } from './Fade';

export const FadeInComponent = memo(function FadeInComponent(props: FadeProps) {
  return <Fade {...props} entering={FadeIn} />;
});
