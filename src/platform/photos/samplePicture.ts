import { Asset } from 'expo-asset';

/** The picture that ships with the app, as a source for `images`. */
export async function loadSamplePicture(): Promise<string | null> {
  const { name, type, hash, uri } = Asset.fromModule(require('../../../assets/sample-plate.png'));
  // Made anew: Android counts a bundled image as downloaded, under a resource name that is no file.
  const file = await new Asset({ name, type, hash, uri }).downloadAsync();
  return file.localUri || file.uri || null;
}
