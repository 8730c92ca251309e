import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { parseInline } from './parseInline';

test('the app has no inline text with a mistake', () => {
  const report = jest.spyOn(console, 'error').mockImplementation();
  const isValid = (text: string) => {
    report.mockClear();
    // The colour of an unknown role is undefined.
    return !Object.values(parseInline(text)).includes(undefined) && !report.mock.calls.length;
  };
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter(
    path => path.endsWith('.tsx') && !path.includes('.test.'),
  );
  const texts = files.flatMap(path =>
    [...readFileSync(join('src', path), 'utf8').matchAll(/inline="([^"]*)"/gi)].map(
      ([, text]) => `${text}`,
    ),
  );
  expect(texts.length).toBeGreaterThan(1000);
  expect(texts.filter(text => !isValid(text))).toEqual([]);
});
