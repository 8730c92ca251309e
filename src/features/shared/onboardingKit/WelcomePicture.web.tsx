import { useState } from 'react';
import { Image, StyleSheet, type ImageStyle } from 'react-native';

import { useFailedAddress } from '@/components/images/useFailedAddress';
import { ImageSources } from '@/components/pictures';

/** Uses React Native's own image, so that the picture comes before the code for all others. */
export function WelcomePicture() {
  const [hasLoaded, setLoaded] = useState(false);
  const { hasFailed, fail } = useFailedAddress(ImageSources.ONBOARDING_0.uri);
  if (hasFailed) return null;
  return (
    <Image
      aria-hidden
      source={ImageSources.ONBOARDING_0}
      onLoad={() => setLoaded(true)}
      onError={fail}
      style={[StyleSheet.absoluteFill, styles.fading, { opacity: hasLoaded ? 1 : 0 }]}
    />
  );
}

const styles = StyleSheet.create({
  fading: { transitionProperty: 'opacity', transitionDuration: '200ms' } as ImageStyle,
});
