import { Directory, File, Paths } from 'expo-file-system';

const getFolder = () => new Directory(Paths.document, 'unsent');
const isKept = (uri: string) => uri.includes('/unsent/');

export function keepFile(uri: string) {
  try {
    const folder = getFolder();
    folder.create({ idempotent: true, intermediates: true });
    const file = new File(uri);
    const kept = new File(folder, file.name);
    file.moveSync(kept);
    return kept.uri;
  } catch {
    // The system may still leave it until it is sent.
    return uri;
  }
}

export const findFile = (uri: string) =>
  isKept(uri) ? new File(getFolder(), new File(uri).name).uri : uri;

export function keepOnlyFiles(uris: string[]) {
  const folder = getFolder();
  if (!folder.exists) return;
  // By name, since iOS has two addresses for the same file.
  const names = uris.map(uri => new File(uri).name);
  for (const file of folder.list()) if (!names.includes(file.name)) file.delete();
}
