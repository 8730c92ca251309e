import { type ImageProps as PlatformProps, Image as PlatformImage } from 'expo-image';
import { memo, type ReactNode, useMemo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Colors, type FlatStyle, type InlineStyle, parseInline, Styles } from '@/core/theme';
import { disablePointerEvents } from '@/lib/utils';

import { touches } from '../layout/boxes';
import { useFailedAddress } from './useFailedAddress';

/** A picture of the content system, as its records carry it. */
export interface ContentImage {
  url: string;
  /** A smaller rendition. */
  preview?: string | null;
  blurHash?: string;
}

export interface RemoteImageSource {
  uri?: string;
  blurHash?: string;
  priority?: PlatformProps['priority'];
}

export function imageToSource(
  image: ContentImage | null | undefined,
  preview = false,
): RemoteImageSource {
  if (!image) return {};
  return { uri: (preview && image.preview) || image.url, blurHash: image.blurHash };
}

export const imageToUri = (image: ContentImage | null | undefined) => imageToSource(image).uri;

/**
 * The chat service signs the address of a photo anew with each reply, and phones shouldn't download it each time. Only
 * its addresses have this parameter.
 */
const cacheKeyOf = (uri: string) =>
  /[?&]Key-Pair-Id=/.test(uri) ? uri.replace(/\?.*/, '') : undefined;

const cornerKeys = [
  'borderRadius',
  'borderTopEndRadius',
  'borderTopLeftRadius',
  'borderTopRightRadius',
  'borderTopStartRadius',
  'borderBottomEndRadius',
  'borderBottomLeftRadius',
  'borderBottomRightRadius',
  'borderBottomStartRadius',
] as const;

/** Only the rounded corners: the picture has to repeat those of its frame. */
const cornerStyle = (style: FlatStyle) =>
  Object.fromEntries(cornerKeys.filter(key => key in style).map(key => [key, style[key]])) as Pick<
    FlatStyle,
    (typeof cornerKeys)[number]
  >;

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
  const source = useMemo(
    () => givenSource ?? imageToSource(image, preview),
    [givenSource, image, preview],
  );
  const frame = useMemo(() => parseInline(inline, style), [inline, style]);
  const fill = useMemo(() => [StyleSheet.absoluteFill, cornerStyle(frame)], [frame]);

  const { uri, blurHash, priority } = typeof source === 'number' ? {} : source;
  const isBlurred = Boolean(blurHash && (!uri || uri.startsWith('http')));
  const { hasFailed, fail } = useFailedAddress(uri);

  return (
    <View
      testID={testID}
      accessible={Boolean(accessibilityLabel) && !children}
      accessibilityLabel={accessibilityLabel}
      // With the role "image", screen readers would skip the children. A
      // picture without a label is decorative.
      accessibilityRole={children ? undefined : 'image'}
      aria-hidden={!children && !accessibilityLabel}
      style={[disablePointerEvents && touches[disablePointerEvents], styles.frame, frame]}
    >
      {placeholder ? <View style={[fill, { backgroundColor: placeholderColor }]} /> : null}
      {/* Hides the blurred preview too when the picture fails to load. */}
      {hasFailed ? null : (
        <PlatformImage
          contentFit={resizeMode}
          transition={200}
          priority={priority}
          // The frame has the label. Without this one, screen readers in browsers say the file's name.
          accessibilityLabel=""
          {...rest}
          source={
            typeof source === 'number' ? source : uri ? { uri, cacheKey: cacheKeyOf(uri) } : null
          }
          style={fill}
          // Otherwise new content would show the former picture until its own has loaded.
          recyclingKey={image?.url}
          placeholder={isBlurred ? { blurhash: blurHash } : null}
          placeholderContentFit="cover"
          onError={event => {
            fail();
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

interface AvatarProps extends ImageProps {
  uri?: string;
  size?: number;
}

export const Avatar = memo(function Avatar({
  uri,
  size = 24,
  inline,
  style,
  ...rest
}: AvatarProps) {
  const circle = { width: size, height: size, borderRadius: size / 2 };
  const background = { backgroundColor: Colors.primaryColorLight };
  return (
    <Image
      source={{ uri }}
      placeholder={false}
      {...rest}
      style={[Styles.lowShadow, background, circle, parseInline(inline, style)]}
    />
  );
});

export const ImageBackground = ({ style, inline, ...rest }: ImageProps) => (
  <Image
    placeholder={false}
    {...rest}
    style={[StyleSheet.absoluteFill, style, parseInline(inline)]}
  />
);
