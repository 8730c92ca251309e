const mockDisk = new Set<string>();
let mockHome = 'file:///old';

jest.mock('expo-file-system', () => {
  class File {
    uri: string;
    constructor(...parts: (string | File)[]) {
      this.uri = parts.map(part => (typeof part === 'string' ? part : part.uri)).join('/');
    }
    get name() {
      return this.uri.slice(this.uri.lastIndexOf('/') + 1);
    }
    moveSync(target: File) {
      this.delete();
      mockDisk.add(target.uri);
    }
    delete = () => mockDisk.delete(this.uri);
  }
  class Directory extends File {
    exists = true;
    create = () => undefined;
    list = () => [...mockDisk].map(uri => new File(uri.replace('file://', 'file:///private')));
  }
  const Paths = {
    get document() {
      return mockHome;
    },
  };
  return { Directory, File, Paths };
});

const { findFile, keepFile, keepOnlyFiles } =
  jest.requireActual<typeof import('./unsentFiles')>('./unsentFiles.native');

test('keeps a photo until it is sent, even after an update of the app', () => {
  mockDisk.add('file:///old/cache/a.jpg');
  const kept = keepFile('file:///old/cache/a.jpg');
  expect([...mockDisk]).toEqual([kept]);
  keepOnlyFiles([kept]);
  expect([...mockDisk]).toEqual([kept]);

  // With an update the app's folder moves.
  mockHome = 'file:///new';
  mockDisk.clear();
  mockDisk.add('file:///new/unsent/a.jpg');
  expect([...mockDisk]).toEqual([findFile(kept)]);
});
