import { render } from '@testing-library/react-native';

import { lazyPart } from '@/core/lazyParts';

import { QueuePlaceholder, createDisplayQueue, useDisplayed } from './displayQueue';

test('an item that is hidden before its code has loaded doesn’t block the queue', () => {
  const View = lazyPart(
    () => new Promise<typeof QueuePlaceholder>(() => undefined),
    QueuePlaceholder,
  );
  const queue = createDisplayQueue<string>(() => undefined);
  const Layer = () => {
    const { head, visible } = useDisplayed(queue);
    return head && <View key={head.key} visible={visible} onHidden={() => queue.finish(head)} />;
  };
  queue.show('first');
  queue.show('second');
  const { rerender } = render(<Layer />);
  queue.hide();
  rerender(<Layer />);
  expect(queue.getDisplayed()).toMatchObject({ head: { item: 'second' }, visible: true });
});
