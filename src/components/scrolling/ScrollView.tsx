import { useImperativeHandle, useRef } from 'react';
import { ScrollView as PlatformScrollView } from 'react-native';

import { FloatingHeaders } from '../headers/FloatingHeaders';
import { ImageHeader } from '../headers/ImageHeader';
import { scrollStyles } from './scrollStyles';
import type { ScrollViewProps } from './scrollStyles';
import { withOffset } from './withOffset';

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
