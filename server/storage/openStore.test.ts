import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { openStore } from './openStore';

interface Shelf {
  books: Record<string, { title: string; pages: number[] }>;
}

let folder: string;
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'store-'));
});
afterEach(() => rmSync(folder, { recursive: true }));

const open = () => openStore<Shelf>(join(folder, 'shelf'), { books: {} });

test('stores all kinds of changes, even under ids like `__proto__`', async () => {
  const { state, change, close } = await open();
  const wrap = { title: 'Wrap', pages: [1] };
  change(() => {
    state.books.wrap = wrap;
    state.books.lost = { title: 'Lost', pages: [] };
    state.books['__proto__'] = { title: 'Odd', pages: [] };
  });
  change(() => {
    state.books.wrap!.pages.push(2);
    delete state.books.lost;
  });
  change(() => void (Object.values(state.books)[0]!.title = 'Wrapped'));
  close();
  const after = await open();
  expect(Object.entries(after.state.books)).toEqual([
    ['__proto__', { title: 'Odd', pages: [] }],
    ['wrap', { title: 'Wrapped', pages: [1, 2] }],
  ]);
  after.close();
});

test('a failed or asynchronous change has no effect', async () => {
  const { state, change, close } = await open();
  change(() => (state.books.one = { title: 'One', pages: [] }));
  const failing = () => {
    state.books.one!.title = 'Two';
    state.books.two = { title: 'Two', pages: [] };
    throw new Error('refused');
  };
  expect(() => change(failing)).toThrow('refused');
  expect(() => change(async () => delete state.books.one)).toThrow('wait');
  expect({ ...state.books }).toEqual({ one: { title: 'One', pages: [] } });
  close();
});
