import { appendFileSync, mkdtempSync, readFileSync, rmSync, statSync } from 'node:fs';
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

test('whatever way records are changed, they are there again, also under odd ids', () => {
  const { state, change, close } = open();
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
  const after = open();
  expect(Object.entries(after.state.books)).toEqual([
    ['wrap', { title: 'Wrapped', pages: [1, 2] }],
    ['__proto__', { title: 'Odd', pages: [] }],
  ]);
  after.close();
});

test('a change that fails has changed nothing, and neither has one that would wait', () => {
  const { state, change, close } = open();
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

test('what cannot be read is set aside, and everything else is there', () => {
  const { state, change, close } = open();
  for (const id of ['a', 'b']) change(() => (state.books[id] = { title: id, pages: [] }));
  close();
  const path = join(folder, 'shelf');
  appendFileSync(path, '5\n[["books","c",{"title":"half of');
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const after = open();
  expect(Object.keys(after.state.books)).toEqual(['a', 'b']);
  expect(warn).toHaveBeenCalledWith(expect.stringContaining("2 of 4 lines can't be read"));
  expect(readFileSync(`${path}.unreadable`, 'utf8')).toContain('half of');
  after.close();
  open().close();
  expect(warn).toHaveBeenCalledTimes(1);
});

test('a change writes as little among a thousand records as alone', () => {
  const { state, change, close } = open();
  const grownBy = (id: string) => {
    const before = statSync(join(folder, 'shelf')).size;
    change(() => (state.books[id] = { title: 'Same', pages: [] }));
    return statSync(join(folder, 'shelf')).size - before;
  };
  const alone = grownBy('1000');
  change(() => {
    for (let id = 1001; id < 2000; id += 1) state.books[id] = { title: 'Other', pages: [] };
  });
  expect(grownBy('2000')).toBe(alone);
  close();
});
