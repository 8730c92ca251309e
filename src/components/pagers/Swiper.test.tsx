import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from 'react-native';

import { analytics } from '@/core/analytics';

import { InfiniteCarousel } from './InfiniteCarousel';
import { Swiper, type SwiperHandle } from './Swiper';
import type { PageProps } from './usePages';

const drawn = jest.fn<void, [name: string, props: PageProps]>();
/** The props that the page got in its last render. */
const given = (name: string) => drawn.mock.calls.findLast(([drawnName]) => drawnName === name)![1];

function Page({ name, ...props }: Partial<PageProps> & { name: string }) {
  drawn(name, props as PageProps);
  return <Text>{name}</Text>;
}
Page.displayName = 'Page';

jest.unmock('../pressing/useHasArrived');

const onPageSelected = jest.fn();
let screenView: jest.SpyInstance;

beforeEach(() => {
  jest.useFakeTimers();
  onPageSelected.mockClear();
  screenView = jest.spyOn(analytics, 'screenView').mockImplementation();
});
afterEach(() => jest.useRealTimers());

const settle = () => act(() => void jest.advanceTimersByTime(1100));
const shown = () => ['A', 'B', 'C', 'D'].filter(name => screen.queryByText(name));
const mounted = () =>
  ['A', 'B', 'C', 'D'].filter(name => screen.queryByText(name, { includeHiddenElements: true }));

const swiper = (props: {
  initialIndex?: number;
  ref?: React.Ref<SwiperHandle>;
  short?: boolean;
}) => (
  <Swiper onPageSelected={onPageSelected} initialIndex={props.initialIndex} ref={props.ref}>
    <Page name="A" />
    {props.short ? null : <Page name="B" />}
    <Page name="C" />
    <Page name="D" />
  </Swiper>
);

describe('Swiper', () => {
  test('shows one page, keeps its neighbours mounted and reports each change', () => {
    render(swiper({}));
    expect(onPageSelected).not.toHaveBeenCalled();
    expect([shown(), mounted()]).toEqual([['A'], ['A', 'B']]);

    given('A').next();
    settle();
    expect([shown(), mounted()]).toEqual([['B'], ['A', 'B', 'C']]);
    expect(given('B')).toMatchObject({ isVisible: true, isFirst: false, isLast: false });

    given('B').previous();
    settle();
    expect(onPageSelected.mock.calls).toEqual([[{ index: 1 }], [{ index: 0 }]]);
    expect(screenView.mock.calls).toEqual([['Page'], ['Page']]);
  });

  test('goes one page forward, however often a page calls `next`', () => {
    render(swiper({}));
    const { next } = given('A');
    next();
    next();
    settle();
    next();
    settle();
    expect(shown()).toEqual(['B']);
  });

  test('a double tap on its back button goes one page back', () => {
    render(
      <Swiper initialIndex={2} hasBackButton={() => true}>
        <Page name="A" />
        <Page name="B" />
        <Page name="C" />
      </Swiper>,
    );
    const back = screen.getByTestId('header_button');
    fireEvent.press(back);
    fireEvent.press(back);
    settle();
    expect(shown()).toEqual(['B']);
  });

  test('ignores presses on a page that is still sliding in', () => {
    const onPress = jest.fn();
    const button = (name: string) => <Text onPress={() => onPress(name)}>{name}</Text>;
    const ref = createRef<SwiperHandle>();
    render(
      <Swiper ref={ref}>
        {button('A')}
        {button('B')}
      </Swiper>,
    );
    fireEvent.press(screen.getByText('A'));
    act(() => ref.current!.next());
    act(() => void jest.advanceTimersByTime(400));
    fireEvent.press(screen.getByText('B'));
    expect(onPress.mock.calls).toEqual([['A']]);
    act(() => void jest.advanceTimersByTime(100));
    fireEvent.press(screen.getByText('B'));
    expect(onPress.mock.calls).toEqual([['A'], ['B']]);
  });

  test('on a hidden page, a pager in a carousel has neither a visible page nor a back button', () => {
    const ref = createRef<SwiperHandle>();
    render(
      <Swiper ref={ref}>
        <Page name="A" />
        <InfiniteCarousel
          data={['B']}
          renderItem={({ item }) => (
            <Swiper hasBackButton={() => true}>
              <Page name={item} />
            </Swiper>
          )}
        />
      </Swiper>,
    );
    const backButton = () => screen.queryByTestId('header_button', { includeHiddenElements: true });
    expect([given('B').isVisible, backButton()]).toEqual([false, null]);
    act(() => ref.current!.next());
    expect([given('B').isVisible, backButton()]).toEqual([true, expect.anything()]);
  });

  test('reports calls of `next` on the last page, unless the screen makes them', () => {
    const ref = createRef<SwiperHandle>();
    render(swiper({ ref, initialIndex: 3 }));
    expect(onPageSelected).toHaveBeenLastCalledWith({ index: 3 });
    given('D').next();
    settle();
    expect(onPageSelected).toHaveBeenLastCalledWith({ outOfBound: 'next' });

    onPageSelected.mockClear();
    act(() => ref.current!.next());
    settle();
    expect(onPageSelected).not.toHaveBeenCalled();
    expect(shown()).toEqual(['D']);
  });

  test('ignores calls from a page that was removed', () => {
    const view = render(swiper({ initialIndex: 1 }));
    const { next } = given('B');
    next();
    view.rerender(swiper({ initialIndex: 1, short: true }));
    settle();
    next();
    settle();
    expect(shown()).toEqual(['C']);
  });

  test('shows the same page if an earlier one is removed', () => {
    const view = render(swiper({ initialIndex: 1 }));
    expect(shown()).toEqual(['B']);
    view.rerender(swiper({ initialIndex: 1, short: true }));
    expect(shown()).toEqual(['C']);
  });
});
