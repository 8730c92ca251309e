import { hideAddresses } from './hideAddresses';

test.each([
  ['Unable to open URL: https://example.org/a?b=c#d', 'Unable to open URL: https://…'],
  [
    "Could not open URL 'twained://pairing?pairing_code=A1': none",
    "Could not open URL 'twained://…': none",
  ],
  ['Could not open www.example.org/a', 'Could not open www.…'],
  ['mailto:ann@example.org or tel:+491234', 'mailto:… or tel:…'],
  ['TypeError: a.b is not a function (hotel:3)', 'TypeError: a.b is not a function (hotel:3)'],
])('%s becomes %s', (text, hidden) => {
  expect(hideAddresses(text)).toBe(hidden);
  expect(hideAddresses({ count: 1, errors: [text] })).toEqual({ count: 1, errors: [hidden] });
});
