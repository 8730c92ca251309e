import { render } from '@testing-library/react-native';
import { memo, useEffect } from 'react';

import { useEffectEvent } from './hooks';

test('calls the function of the last render, even inside a memoised component', () => {
  const seen = jest.fn();
  const Component = memo(function Component({ value, other }: { value: number; other: string }) {
    const report = useEffectEvent(() => seen(value, other));
    useEffect(() => report(), [value]);
    return null;
  });

  const view = render(<Component value={1} other="a" />);
  view.rerender(<Component value={1} other="b" />);
  view.rerender(<Component value={2} other="c" />);
  expect(seen.mock.calls).toEqual([
    [1, 'a'],
    [2, 'c'],
  ]);
});
