import { act, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';

import { ModalPortal, ModalProvider, useModalManager } from './index';

let mockIsLoaded = true;
jest.mock('@/core/lazyParts', () => {
  const lazyParts = jest.requireActual('@/core/lazyParts');
  return {
    ...lazyParts,
    lazyPart: (load: () => Promise<unknown>) =>
      Object.assign(lazyParts.lazyPart(load), { isLoaded: () => mockIsLoaded }),
  };
});

type Manager = ReturnType<typeof useModalManager>;
let manager: Manager;

function Caller() {
  const current = useModalManager();
  useEffect(() => {
    manager = current;
  });
  return null;
}

const closed: string[] = [];
const Content = ({ name }: { name: string; onModalClose?: () => void }) => <Text>{name}</Text>;
const modal = (name: string) => <Content name={name} onModalClose={() => closed.push(name)} />;
const shown = () => screen.queryAllByText(/./).map(text => text.props.children);
const after = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

const open = (portal?: boolean) =>
  render(
    <ModalProvider>
      <Caller />
      {portal ? <ModalPortal /> : null}
    </ModalProvider>,
  );

beforeEach(() => {
  jest.useFakeTimers();
  closed.length = 0;
});
afterEach(() => jest.useRealTimers());

test('shows one modal after the other, and calls `onModalClose` when each has closed', () => {
  open();
  act(() => manager.show(modal('delayed'), 1200));
  act(() => manager.show(modal('first')));
  act(() => manager.show(modal('second')));
  expect(shown()).toEqual(['first']);

  after(1300);
  act(() => manager.hide());
  act(() => manager.hide());
  expect(closed).toEqual([]);
  after(1000);
  expect(shown()).toEqual(['second']);
  expect(closed).toEqual(['first']);

  act(() => manager.hide());
  after(1000);
  expect(shown()).toEqual(['delayed']);
  act(() => manager.hide());
  after(1000);
  expect(shown()).toEqual([]);
  act(() => manager.hide());
  expect(closed).toEqual(['first', 'second', 'delayed']);
});

test('shows the next modal even if the portal is unmounted while one is closing', () => {
  const { rerender } = open(true);
  act(() => manager.show(modal('first')));
  act(() => manager.show(modal('second')));
  act(() => manager.hide());
  rerender(
    <ModalProvider>
      <Caller />
    </ModalProvider>,
  );
  after(1000);
  expect(shown()).toEqual(['second']);
});

test('shows the next modal even if one is closed in the moment in which it opens', () => {
  open();
  act(() => {
    manager.show(modal('first'));
    manager.hide();
  });
  act(() => manager.show(modal('second')));
  after(1000);
  expect(shown()).toEqual(['second']);
  expect(closed).toEqual(['first']);
});

test('shows only the last of the modals that users open while its code is loading', () => {
  open();
  mockIsLoaded = false;
  for (const name of ['first', 'second', 'third']) act(() => manager.show(modal(name)));
  mockIsLoaded = true;
  after(1000);
  expect(shown()).toEqual(['third']);
  act(() => manager.hide());
  after(1000);
  expect(shown()).toEqual([]);
  expect(closed.sort()).toEqual(['first', 'second', 'third']);
});
