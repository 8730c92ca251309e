import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { DeviceEventEmitter, Platform, Text } from 'react-native';

import { ScrollView } from './ScrollView';

test('adding a header doesn’t remount the content, and `onScroll` is still called', () => {
  const mounted = jest.fn();
  const Content = () => {
    useEffect(() => mounted(), []);
    return <Text>Content</Text>;
  };
  const onScroll = jest.fn();
  const view = (header?: string) => (
    <ScrollView testID="view" onScroll={onScroll} header={header && <Text>{header}</Text>}>
      <Content />
    </ScrollView>
  );
  render(view());
  screen.rerender(view('Header'));
  fireEvent.scroll(screen.getByTestId('view'), { nativeEvent: { contentOffset: { y: 90 } } });

  expect(screen.getByText('Header')).toBeTruthy();
  expect(mounted).toHaveBeenCalledTimes(1);
  expect(onScroll).toHaveBeenCalledTimes(1);
});

test('on Android, it ends above the keyboard if it is to avoid it', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  render(<ScrollView automaticallyAdjustKeyboardInsets />);
  const layout = { x: 0, y: 80, width: 360, height: 500 };
  fireEvent(screen.root, 'layout', { nativeEvent: { layout }, persist() {} });
  await act(async () => {
    DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: 330 } });
  });
  expect(screen.root).toHaveStyle({ paddingBottom: 250 });
});
