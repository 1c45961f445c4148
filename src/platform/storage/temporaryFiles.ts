import { Directory, File, Paths } from 'expo-file-system';

const EXPORTS = 'exports';

/** The camera, the picker and the manipulator write each picture to a new file, and delete none. */
const FOLDERS = ['Camera', 'ImagePicker', 'ImageManipulator', EXPORTS];

/** A file for another app, which may read it long after the share sheet has closed. */
export function writeExport(name: string, text: string): File {
  const file = new File(Paths.cache, EXPORTS, name);
  file.create({ intermediates: true, overwrite: true });
  file.write(text);
  return file;
}

export function temporaryFiles(): File[] {
  return FOLDERS.map((name) => new Directory(Paths.cache, name))
    .flatMap((folder) => (folder.exists ? folder.list() : []))
    .filter((entry) => entry instanceof File);
}
