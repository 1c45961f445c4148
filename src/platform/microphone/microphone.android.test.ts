/*
 * Drives the microphone with a mocked recorder and a real-looking clip file in the cache.
 * `allowRecorder` sets up one permitted recording, and `expectGivenBack` checks what must hold
 * after it, whether it ended normally or failed to start.
 */
import { AudioModule, requestRecordingPermissionsAsync, setAudioModeAsync } from 'expo-audio';
import { File, Paths } from 'expo-file-system';
import { microphone } from './microphone';

const file = new File(Paths.cache, 'clip.m4a');

function allowRecorder() {
  const recorder = {
    uri: file.uri,
    // The file exists from this step on, so a recording that fails at `record` already has
    // something to delete.
    prepareToRecordAsync: async () => file.write('speech'),
    record: jest.fn(),
    getStatus: jest.fn(),
    stop: jest.fn(),
    release: jest.fn(),
  };
  // Both answers serve a single call, so a test that records must call this first.
  (requestRecordingPermissionsAsync as jest.Mock).mockResolvedValueOnce({ granted: true });
  (AudioModule.AudioRecorder as jest.Mock).mockReturnValueOnce(recorder);
  return recorder;
}

function expectGivenBack(recorder: ReturnType<typeof allowRecorder>): void {
  expect(file.exists).toBe(false);
  expect(recorder.release).toHaveBeenCalled();
  // Only the last call counts, because recording has switched the mode on before.
  expect(setAudioModeAsync).toHaveBeenLastCalledWith({ allowsRecording: false });
}

test('without permission no recorder is made', async () => {
  await expect(microphone.record()).rejects.toThrow('Permission denied');
  expect(AudioModule.AudioRecorder).not.toHaveBeenCalled();
});

test('a take meters, gives its clip even when stopping fails, and leaves no file', async () => {
  const recorder = allowRecorder();
  // -20 dB gives 10 ** (-20 / 20) = 0.1, and a status without metering gives 0.
  recorder.getStatus.mockReturnValueOnce({ metering: -20 }).mockReturnValueOnce({});
  // `take.stop` must still resolve, as the port promises, and the clip must stay readable.
  recorder.stop.mockRejectedValue(new Error('stop failed'));

  const take = await microphone.record();
  expect([take.amplitude(), take.amplitude()]).toEqual([0.1, 0]);
  await take.stop();
  expect(await take.read()).toEqual({ audio: btoa('speech'), mime: 'audio/mp4' });
  await take.release();
  expectGivenBack(recorder);
});

test('a recorder that cannot start is given back', async () => {
  const recorder = allowRecorder();
  recorder.record.mockImplementation(() => {
    throw new Error('In use');
  });
  await expect(microphone.record()).rejects.toThrow('In use');
  expectGivenBack(recorder);
});
