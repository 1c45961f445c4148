/*
 * Adds one progress photo for a pose, from the library or from a sample picture, and then goes
 * back. Both ways obtain an address and end in `save`, which waits for the photo to be kept before
 * it leaves. They run through `useAttempt`, which supplies the busy state and the error shown in
 * the banner.
 */
import { useNavigation } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { keepProgressPhoto, PROGRESS_PHOTO_QUALITY } from '@/lib/body/keepProgressPhoto';
import { isOneOf } from '@/lib/values/lists';
import { pickPhotos } from '@/platform/photos/library';
import { loadSamplePicture } from '@/platform/photos/samplePicture';
import { useGoBack } from '@/shell/navigation/useGoBack';
import { useParam } from '@/shell/navigation/useParam';
import { POSES } from '@/state/stored/progressPhotos';
import { Button } from '@/ui/controls/Button';
import { useAttempt } from '@/ui/controls/useAttempt';
import { Banner } from '@/ui/notices/Banner';
import { Body } from '@/ui/text/Body';
import { Title } from '@/ui/text/Title';
import { space } from '@/ui/theme/tokens';
import { PlanPage } from '../form/PlanPage';
import { POSE_NAMES } from './poseNames';

export function ProgressPhotoScreen() {
  const t = useT();
  const navigation = useNavigation();
  const goBack = useGoBack();
  const asked = useParam('pose');
  // The parameter is free text, so a missing or unknown pose falls back to the front.
  const pose = isOneOf(POSES, asked) ? asked : 'front';
  // The two names tell the attempts apart, yet the library button shows loading during either, as
  // it only asks whether `busy` is null.
  const { busy, error, setError, run } = useAttempt<'library' | 'sample'>();

  async function save(source: string) {
    // A failure here throws past the step back, so the screen stays open and the attempt can
    // report it.
    await keepProgressPhoto(source, pose);
    // Copying takes a moment, and whoever has left meanwhile must not be sent back once more.
    if (navigation.isFocused()) goBack();
  }

  async function addFromLibrary() {
    // Only the first photo is used. An empty list means that nothing was picked, which is no
    // error, so the screen just stays.
    const [picked] = await pickPhotos({ quality: PROGRESS_PHOTO_QUALITY });
    if (picked) await save(picked.uri);
  }

  // A sample that cannot be found sets its own message, apart from the general one handed to `run`
  // below.
  async function addSample() {
    const sample = await loadSamplePicture();
    if (sample) await save(sample);
    else setError(t.sampleMissing);
  }

  return (
    <PlanPage>
      <Title>{t.addPosePhoto(t[POSE_NAMES[pose]])}</Title>
      <Body>{t.progressPhotoBody}</Body>
      {error ? <Banner tone="danger">{error}</Banner> : null}
      <View style={styles.buttons}>
        <Button
          label={t.chooseFromLibrary}
          loading={busy !== null}
          onPress={() => run('library', addFromLibrary, () => t.couldNotAddPhoto)}
        />
        <Button
          variant="secondary"
          label={t.useSamplePose}
          onPress={() => run('sample', addSample, () => t.sampleFailed)}
        />
        <Button variant="ghost" label={t.cancel} onPress={goBack} />
      </View>
    </PlanPage>
  );
}

const styles = StyleSheet.create({
  buttons: { gap: space.sm },
});
