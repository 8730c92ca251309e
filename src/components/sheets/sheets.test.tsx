import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { BackHandler, Text } from 'react-native';

import { useShowActionSheet } from '@/core/hooks';
import { initI18n } from '@/core/texts';

import { ModalScope } from '../portal/ModalScope';
import { AddModal, PortalTarget } from '../portal/Portal';
import { BottomSheet } from './BottomSheet';
import { Modal } from './Modal';

jest.unmock('../pressing/useHasArrived');

beforeAll(() => initI18n());
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** In steps, because each render may start the next timer. */
const pass = (ms: number) => {
  for (let passed = 0; passed < ms; passed += 50) act(() => void jest.advanceTimersByTime(50));
};

describe('Modal', () => {
  test('calls `onDismiss` on the back button, on a press outside and after it has disappeared', () => {
    const listen = jest.spyOn(BackHandler, 'addEventListener');
    const onDismiss = jest.fn();
    const dialog = (visible: boolean) => (
      <Modal visible={visible} onDismiss={onDismiss}>
        <Text>Hello</Text>
      </Modal>
    );
    const view = render(dialog(true));
    pass(400);
    expect(listen.mock.lastCall?.[1]({ type: 'hardwareBackPress', timeStamp: 0 })).toBe(true);
    fireEvent.press(screen.getByTestId('modal_backdrop', { includeHiddenElements: true }));
    expect(onDismiss).toHaveBeenCalledTimes(2);
    pass(1000);
    expect(screen.getByText('Hello')).toBeTruthy();

    view.rerender(dialog(false));
    pass(400);
    // The second tap of a double tap must not reach the screen below.
    expect(screen.getByTestId('press_shield', { includeHiddenElements: true })).toBeTruthy();
    pass(600);
    expect(screen.queryByText('Hello')).toBeNull();
    expect(onDismiss).toHaveBeenCalledTimes(3);
  });
});

test('only a dialog in a portal hides the content of its host from screen readers', () => {
  const addModal = jest.fn();
  const show = (dialog: ReactElement) =>
    render(
      <PortalTarget.Provider value={{ name: 'host', addModal }}>{dialog}</PortalTarget.Provider>,
    );
  show(<ModalScope active />);
  expect(addModal).not.toHaveBeenCalled();
  show(
    <AddModal.Provider value={addModal}>
      <ModalScope active />
    </AddModal.Provider>,
  );
  expect(addModal).toHaveBeenCalledTimes(1);
});

describe('BottomSheet', () => {
  test('closes itself and calls `onDismiss` once', () => {
    const onDismiss = jest.fn();
    const sheet = (expanded: boolean) => (
      <BottomSheet expanded={expanded} onDismiss={onDismiss}>
        <Text>Options</Text>
      </BottomSheet>
    );
    const view = render(sheet(true));
    expect(screen.queryByText('Options')).toBeNull();
    pass(500);
    fireEvent.press(screen.getByLabelText('Close'));
    pass(1000);
    expect(screen.queryByText('Options')).toBeNull();
    expect(onDismiss).toHaveBeenCalledTimes(1);

    view.rerender(sheet(false));
    pass(1000);
    expect(onDismiss).toHaveBeenCalledTimes(1);

    view.rerender(sheet(true));
    pass(500);
    expect(screen.getByText('Options')).toBeTruthy();
  });
});

test.each(['browsers', 'phones'])(
  'in %s, the back button works again after an action sheet was requested twice',
  async platform => {
    const file = platform === 'phones' ? './ActionSheets.tsx' : './ActionSheets.web.tsx';
    const { ActionSheets } = jest.requireActual<typeof import('./ActionSheets')>(file);
    const remove = jest.fn();
    const listen = jest.spyOn(BackHandler, 'addEventListener').mockClear();
    listen.mockReturnValue({ remove });
    const Menu = () => {
      const show = useShowActionSheet();
      return <Text onPress={() => show({ options: [] })}>Menu</Text>;
    };
    render(
      <ActionSheets>
        <Menu />
      </ActionSheets>,
    );
    const menu = screen.getByText('Menu');
    fireEvent.press(menu);
    fireEvent.press(menu);
    await act(() => jest.advanceTimersByTimeAsync(0));
    pass(500);
    fireEvent.press(screen.getByText('Cancel'));
    pass(500);
    expect(remove).toHaveBeenCalledTimes(listen.mock.calls.length);
  },
);
