import { processTitle } from './processTitle';

test.each([
  ['abcde abcd abcdefghi abcdefghi abcdef', ['abcde abcd', 'abcdefghi', 'abcdefghi…'], ['abcde abcd abcdefghi', 'abcdefghi abcdef']], // prettier-ignore
  ['Best case ideas', ['Best case', 'ideas'], ['Best case ideas']],
  ['a abcdefghijklmnop then', ['a', 'abcdefghijklmnop then'], ['a abcdefghijklmnop', 'then']],
  ['abcdefghijklmnopqrst after', ['abcdefghijklmnopqrst', 'after'], ['abcdefghijklmnopqrst', 'after']], // prettier-ignore
  ['   ', [], []],
  [undefined, [], []],
])('splits the title %j into chips', (title, chips, longChips) => {
  expect([processTitle(title), processTitle(title, true)]).toEqual([chips, longChips]);
});
