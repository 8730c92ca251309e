import { Directory, Paths } from 'expo-file-system';
import { Image } from 'expo-image';

/** Where the libraries leave the photos that the user has taken or chosen. */
const FOLDERS = ['ImagePicker', 'ImageManipulator'];

/**
 * Deletes all pictures that were downloaded, taken or chosen, such as the couple's photos. Both begin at once, as the
 * app's scripts may restart right after the call.
 */
export async function deletePictureFiles() {
  const downloads = Image.clearDiskCache();
  for (const name of FOLDERS) {
    const folder = new Directory(Paths.cache, name);
    if (folder.exists) folder.delete();
  }
  await downloads;
}
