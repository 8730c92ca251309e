import { renderHook } from '@testing-library/react-native';

import { useOnChange, useOnce, usePrevious, useSkipFirstRenderEffect } from '.';

test('returns the former value only in the render after a change', () => {
  const { result, rerender } = renderHook(usePrevious<string>, { initialProps: 'a' });
  expect(result.current).toBeUndefined();
  const seen = ['b', 'b', 'c'].map(value => {
    rerender(value);
    return result.current;
  });
  expect(seen).toEqual(['a', 'b', 'b']);
});

type Value = string | string[] | null | undefined;

test.each<[string, Value[], boolean, [Value, Value][]]>([
  ['a new value', ['a', 'b'], false, [['b', 'a']]],
  ['an equal copy', [['a'], ['a'], ['a', 'b']], false, [[['a', 'b'], ['a']]]],
  ['nothing in between', ['a', undefined, 'b'], false, []],
  ['null, which is a value', ['a', null, 'b'], false, [[null, 'a'], ['b', null]]], // prettier-ignore
  ['the first one, if wanted', ['a', 'a', undefined, 'b'], true, [['a', undefined], ['b', undefined]]], // prettier-ignore
])('calls back for %s', (_, values, fireFirst, calls) => {
  const callback = jest.fn();
  const { rerender } = renderHook(
    ({ value }: { value: Value }) => useOnChange(value, callback, fireFirst),
    { initialProps: { value: values[0] } },
  );
  values.slice(1).forEach(value => rerender({ value }));
  expect(callback.mock.calls).toEqual(calls);
});

test('one hook runs only after the first render, the other after all but the first', () => {
  const [once, cleanUp, later] = [jest.fn(), jest.fn(), jest.fn()];
  const { rerender, unmount } = renderHook(
    ({ input }: { input: number }) => {
      useOnce(() => {
        once();
        return cleanUp;
      });
      useSkipFirstRenderEffect(() => later(input), [input]);
    },
    { initialProps: { input: 1 } },
  );
  rerender({ input: 1 });
  expect(later).not.toHaveBeenCalled();
  rerender({ input: 2 });
  expect(later.mock.calls).toEqual([[2]]);
  expect(cleanUp).not.toHaveBeenCalled();
  unmount();
  expect([once, cleanUp].map(fn => fn.mock.calls.length)).toEqual([1, 1]);
});
