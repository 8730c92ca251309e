import { splitAt } from './TermsAndConditions';

test.each([
  [
    'Wenn du fortfährst, stimmst du unseren Regeln und unserer Erklärung zu.',
    ['Regeln', 'Erklärung'],
    ['Wenn du fortfährst, stimmst du unseren ', ' und unserer ', ' zu.'],
  ],
  ['Terms and Privacy', ['Terms', 'Privacy'], ['', ' and ', '']],
  ['Read our Privacy notice', ['Terms', 'Privacy'], ['', 'Read our ', ' notice']],
])('splits “%s” at its links', (sentence, links, texts) => {
  expect(splitAt(sentence, links)).toEqual(texts);
});
