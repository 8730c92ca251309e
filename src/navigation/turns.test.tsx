import { render } from '@testing-library/react-native';

import { lazyPart } from '@/core/lazyParts';

import { Awaited, createTurns, useTurn } from './turns';

test('what is taken back before its code has come makes room for the next', () => {
  const View = lazyPart(() => new Promise<typeof Awaited>(() => undefined), Awaited);
  const turns = createTurns<string>(() => undefined);
  const Layer = () => {
    const { head, visible } = useTurn(turns);
    return head && <View key={head.key} visible={visible} onHidden={() => turns.hasLeft(head)} />;
  };
  turns.show('first');
  turns.show('second');
  const { rerender } = render(<Layer />);
  turns.hide();
  rerender(<Layer />);
  expect(turns.getTurn()).toMatchObject({ head: { item: 'second' }, visible: true });
});
