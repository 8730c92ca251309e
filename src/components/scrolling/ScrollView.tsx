import {
  type ReactNode,
  type Ref,
  type ComponentType,
  type RefObject,
  useImperativeHandle,
  useRef,
} from 'react';
import {
  Platform,
  ScrollView as PlatformScrollView,
  type ScrollViewProps as PlatformProps,
  type ViewStyle,
} from 'react-native';

import { parseInline, type InlineStyle } from '@/core/theme';
import { android } from '@/lib/config';
import { extractContainerStyle } from '@/lib/utils';

import { FloatingHeaders } from '../headers/FloatingHeaders';
import { type ImageHeaderFields, ImageHeader } from '../headers/ImageHeader';
import { KeyboardAvoidingView } from '../inputs/KeyboardAvoidingView';
import { Container, type ContainerProps } from './Container';
import { useOffsetOf } from './scrollMotion';
import type { ScrollOffset } from './scrollOffset';

interface ScrollViewProps extends PlatformProps {
  inline?: InlineStyle;
  ref?: Ref<PlatformScrollView>;
  /** Fades in over the content once that has scrolled; normally a toolbar. */
  header?: ReactNode;
  /** A picture at the top of the content that moves away when the content scrolls. */
  imageHeader?: ImageHeaderFields;
  /** A copy of the element at `stickyHeaderOffset` in the content, pinned once that has scrolled past. */
  stickyHeader?: ReactNode;
  stickyHeaderOffset?: number;
}

/** Lets the Tab key scroll on until no toolbar above the content, and no button below, covers what it has reached. */
const clearance = Platform.OS === 'web' ? ({ scrollPaddingBlock: 80 } as ViewStyle) : undefined;

type Styles = Pick<ScrollViewProps, 'inline' | 'style' | 'contentContainerStyle'>;

/** Splits a style into one for the scroll view (its position) and one for its content (the padding). */
export function scrollStyles({ inline, style, contentContainerStyle }: Styles) {
  const [outer, { flex, ...inner }] = extractContainerStyle(parseInline(inline, style));
  // With `flex` the content couldn't grow beyond the view, so nothing would scroll.
  const growing = flex === undefined ? inner : { flexGrow: flex, ...inner };
  return { style: [clearance, outer], contentContainerStyle: [growing, contentContainerStyle] };
}

type View = RefObject<PlatformScrollView | null>;

/** Passes a scroll view's offset to a header. */
const withOffset = <Props extends { y: ScrollOffset }>(Header: ComponentType<Props>) =>
  function FollowingHeader({ scrollView, ...props }: Omit<Props, 'y'> & { scrollView: View }) {
    const y = useOffsetOf(scrollView);
    return <Header {...(props as unknown as Props)} y={y} />;
  };

/** The headers over the content, for a scroll view that has none itself. */
export const FollowingHeaders = withOffset(FloatingHeaders);
const FollowingImage = withOffset(ImageHeader);

/**
 * Its headers have their own scroll listeners beside the caller's `onScroll`. Adding or removing
 * them doesn't rerender the content.
 *
 * Pages with text fields need `automaticallyAdjustKeyboardInsets`, or the keyboard may cover the fields.
 */
export function ScrollView({
  ref,
  inline,
  style,
  contentContainerStyle,
  header,
  imageHeader,
  stickyHeader,
  stickyHeaderOffset,
  children,
  ...rest
}: ScrollViewProps) {
  const view = useRef<PlatformScrollView>(null);
  useImperativeHandle(ref, () => view.current!, []);
  const hasHeaders = Boolean(header || imageHeader || stickyHeader);
  const content = (
    <PlatformScrollView
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={hasHeaders ? 16 : undefined}
      {...rest}
      {...scrollStyles({ inline, style, contentContainerStyle })}
      ref={view}
    >
      {imageHeader ? <FollowingImage scrollView={view} {...imageHeader} /> : null}
      {children}
    </PlatformScrollView>
  );

  return (
    <>
      {rest.automaticallyAdjustKeyboardInsets && android() ? (
        // Android's own scroll view ignores the property.
        <KeyboardAvoidingView behavior="padding" inline="f:1">
          {content}
        </KeyboardAvoidingView>
      ) : (
        content
      )}
      {hasHeaders ? (
        <FollowingHeaders scrollView={view} {...{ header, stickyHeader, stickyHeaderOffset }} />
      ) : null}
    </>
  );
}

type ScrollableContainerProps = ContainerProps &
  Pick<ScrollViewProps, 'header' | 'imageHeader' | 'bounces'>;

export const ScrollableContainer = ({
  header,
  imageHeader,
  bounces = true,
  children,
  ...rest
}: ScrollableContainerProps) => (
  <Container {...rest}>
    <ScrollView
      contentContainerStyle={{ flexGrow: 1 }}
      bounces={bounces}
      header={header}
      imageHeader={imageHeader}
    >
      {children}
    </ScrollView>
  </Container>
);
