import { createDisplayQueue } from './displayQueue';

test('shows the next item although nothing has rendered the first one', () => {
  jest.useFakeTimers();
  const hidden: string[] = [];
  const queue = createDisplayQueue<string>(item => hidden.push(item));
  queue.show('first');
  queue.show('second');
  queue.hide();
  queue.hide();
  jest.runAllTimers();
  expect(queue.getDisplayed()).toMatchObject({ head: { item: 'second' }, visible: true });
  expect(hidden).toEqual(['first']);
  jest.useRealTimers();
});
