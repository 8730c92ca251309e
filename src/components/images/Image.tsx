import { Image as PlatformImage } from 'expo-image';
import type { ImageProps as PlatformProps } from 'expo-image';
import { memo, useMemo, useState } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { Colors, parseInline } from '@/core/theme';
import type { InlineStyle } from '@/core/theme';
import { disablePointerEvents } from '@/lib/utils';

import { touches } from '../layout/touches';
import { cornerStyle } from './cornerStyle';
import { imageToSource } from './imageSource';
import type { ContentImage, RemoteImageSource } from './imageSource';

export interface ImageProps extends Omit<
  PlatformProps,
  'source' | 'placeholder' | 'style' | 'children' | 'resizeMode'
> {
  /** An address or a picture of the app; wins over `image`. */
  source?: RemoteImageSource | number;
  image?: ContentImage | null;
  /** Draws the smaller rendition of `image` where there is one. */
  preview?: boolean;
  inline?: InlineStyle;
  style?: StyleProp<ViewStyle>;
  /** Draws a coloured block behind the picture. */
  placeholder?: boolean;
  placeholderColor?: string;
  resizeMode?: 'cover' | 'contain';
  /** Drawn over the picture. */
  children?: ReactNode;
}

export const Image = memo(function Image({
  source: givenSource,
  image,
  preview = false,
  inline,
  style,
  placeholder = true,
  placeholderColor = Colors.primaryColorLight,
  resizeMode = 'cover',
  children,
  accessibilityLabel,
  testID,
  onError,
  ...rest
}: ImageProps) {
  const [failedUri, setFailedUri] = useState<string>();
  const source = useMemo(
    () => givenSource ?? imageToSource(image, preview),
    [givenSource, image, preview],
  );
  const frame = useMemo(() => parseInline(inline, style), [inline, style]);
  const fill = useMemo(() => [StyleSheet.absoluteFill, cornerStyle(frame)], [frame]);

  const { uri, blurHash, priority } = typeof source === 'number' ? {} : source;
  const isBlurred = Boolean(blurHash && uri?.startsWith('http'));
  const hasFailed = failedUri !== undefined && failedUri === uri;

  return (
    <View
      testID={testID}
      accessibilityLabel={accessibilityLabel}
      // The role would hide what stands on the picture; a picture without a name says nothing.
      accessibilityRole={children ? undefined : 'image'}
      aria-hidden={!children && !accessibilityLabel}
      style={[disablePointerEvents && touches[disablePointerEvents], styles.frame, frame]}
    >
      {placeholder ? <View style={[fill, { backgroundColor: placeholderColor }]} /> : null}
      {/* A picture that failed takes its blur with it. */}
      {hasFailed ? null : (
        <PlatformImage
          contentFit={resizeMode}
          transition={200}
          priority={priority}
          {...rest}
          source={typeof source === 'number' ? source : uri ? { uri } : null}
          style={fill}
          placeholder={isBlurred ? { blurhash: blurHash } : null}
          placeholderContentFit="cover"
          onError={event => {
            setFailedUri(uri);
            onError?.(event);
          }}
        />
      )}
      {children}
    </View>
  );
});

const styles = StyleSheet.create({
  frame: { backgroundColor: 'transparent', overflow: 'hidden' },
});
