import {
  Children,
  isValidElement,
  useContext,
  useDeferredValue,
  useEffect,
  useImperativeHandle,
  useRef,
  type ReactNode,
  type Ref,
} from 'react';

import { useAnalytics } from '@/core/analytics';
import { useViewport } from '@/core/theme';
import { useEffectEvent } from '@/lib/hooks';

import { BackButton } from '../buttons/BackButton';
import { Column } from '../layout/boxes';
import { IsVisible } from '../system/IsVisible';
import { useBackButton } from '../system/useBackButton';
import { PageStrip } from './PageStrip';
import { SwiperPage } from './SwiperPage';
import { pageName, usePages, type PageEvent } from './usePages';

export interface SwiperHandle {
  next: () => void;
  previous: () => void;
}

interface SwiperProps {
  children: ReactNode;
  /** How many pages stay mounted on each side of the current one. */
  totalOffsetRenderedScreens?: number;
  hasBackButton?: (index: number) => boolean;
  onPageSelected?: (event: PageEvent) => void;
  initialIndex?: number;
  ref?: Ref<SwiperHandle>;
}

/** Full-screen pages side by side. The pages or their screen move on by code; swiping does nothing. */
export function Swiper({
  children,
  totalOffsetRenderedScreens = 1,
  hasBackButton,
  onPageSelected,
  initialIndex = 0,
  ref,
}: SwiperProps) {
  const analytics = useAnalytics();
  const { width, height } = useViewport();
  const isVisible = useContext(IsVisible);
  // Render the first page before its neighbours.
  const neighbours = useDeferredValue(totalOffsetRenderedScreens, 0);

  const pages = Children.toArray(children);
  const keys = pages.map((page, position) => (isValidElement(page) && page.key) || `${position}`);
  const { index, previous, handle, ofPage } = usePages({
    keys,
    initialIndex,
    onPageSelected,
  });
  useImperativeHandle(ref, () => handle, [handle]);

  const reported = useRef(0);
  const report = useEffectEvent(() => {
    const name = pageName(pages[index]);
    if (name) analytics.screenView(name);
    onPageSelected?.({ index });
  });
  useEffect(() => {
    if (index === reported.current) return;
    reported.current = index;
    report();
  }, [index]);

  const size = { width, height };
  return (
    <Column style={{ height }}>
      <PageStrip index={index} {...size}>
        {pages.map((page, position) =>
          Math.abs(position - index) > neighbours ? null : (
            <SwiperPage
              key={keys[position]}
              id={keys[position] ?? ''}
              page={page}
              index={position}
              isVisible={isVisible && position === index}
              isLast={position === pages.length - 1}
              ofPage={ofPage}
              {...size}
            />
          ),
        )}
      </PageStrip>
      {isVisible && hasBackButton?.(index) ? <PageBackButton isActive onPress={previous} /> : null}
    </Column>
  );
}

interface Props {
  /** Whether its page is visible. */
  isActive?: boolean;
  disabled?: boolean;
  onPress?: () => void;
}

/** Goes to the previous page, as do the system's and the browser's back buttons. */
export function PageBackButton({ isActive, disabled, onPress }: Props) {
  useBackButton(isActive, disabled ? undefined : onPress);
  return <BackButton disabled={disabled} onPress={onPress} />;
}
