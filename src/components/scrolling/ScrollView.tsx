import {
  type ReactNode,
  type Ref,
  useEffect,
  type ComponentType,
  type RefObject,
  useImperativeHandle,
  useRef,
} from 'react';
import {
  ScrollView as PlatformScrollView,
  type ScrollViewProps as PlatformProps,
} from 'react-native';
import { useAnimatedRef, useScrollOffset, type SharedValue } from 'react-native-reanimated';

import { parseInline, type InlineStyle } from '@/core/theme';
import { extractContainerStyle } from '@/lib/utils';

import { FloatingHeaders } from '../headers/FloatingHeaders';
import { type ImageHeaderFields, ImageHeader } from '../headers/ImageHeader';
import { Container, type ContainerProps } from './Container';

interface ScrollViewProps extends PlatformProps {
  inline?: InlineStyle;
  ref?: Ref<PlatformScrollView>;
  /** Fades in over the content once that has scrolled; normally a toolbar. */
  header?: ReactNode;
  /** A picture at the top of the content that gives way to it. */
  imageHeader?: ImageHeaderFields;
  /** A copy of what stands at `stickyHeaderOffset` in the content, pinned once that has passed. */
  stickyHeader?: ReactNode;
  stickyHeaderOffset?: number;
}

type Styles = Pick<ScrollViewProps, 'inline' | 'style' | 'contentContainerStyle'>;

/** Places the scroll view by one half of its style and pads the content by the other. */
export function scrollStyles({ inline, style, contentContainerStyle }: Styles) {
  const [outer, { flex, ...inner }] = extractContainerStyle(parseInline(inline, style));
  // As a flexible box the content could not grow beyond the view, and nothing would scroll.
  const growing = flex === undefined ? inner : { flexGrow: flex, ...inner };
  return { style: outer, contentContainerStyle: [growing, contentContainerStyle] };
}

type View = RefObject<PlatformScrollView | null>;

function useOffsetOf(scrollView: View) {
  const animatedRef = useAnimatedRef<PlatformScrollView>();
  // Before the effect below it, which listens to the view that it finds here.
  useEffect(() => {
    if (scrollView.current) animatedRef(scrollView.current);
  }, [scrollView, animatedRef]);
  return useScrollOffset(animatedRef);
}

/** Gives a header the offset of the scroll view that it belongs to, without a redraw for each event. */
const withOffset = <Props extends { y: SharedValue<number> }>(Header: ComponentType<Props>) =>
  function FollowingHeader({ scrollView, ...props }: Omit<Props, 'y'> & { scrollView: View }) {
    const y = useOffsetOf(scrollView);
    return <Header {...(props as unknown as Props)} y={y} />;
  };

const FollowingHeaders = withOffset(FloatingHeaders);
const FollowingImage = withOffset(ImageHeader);

/** Its headers follow it beside the caller's own `onScroll`, and may come and go without touching the content. */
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

  return (
    <>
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
