/*
 * Runs the transcription route against a scripted model that is told what to hear or how to fail.
 * The model starts first, because the service needs its settings, and is reset before each test,
 * so clips[0] belongs to the running case.
 */
import { afterAll, beforeEach, expect, onTestFinished, test } from 'vitest';
import { startScriptedModel } from '../testing/scripted/scriptedModel';
import { startTestService } from '../testing/service';

const model = await startScriptedModel();
const service = await startTestService(model.settings);
afterAll(() => Promise.all([service.close(), model.close()]));
beforeEach(model.reset);

/**
 * Signs in a new person each time, so no case uses up another's daily clips. Without fields the
 * request is a valid one.
 */
async function transcribe(fields: object = {}, at = service) {
  const person = await at.signIn();
  return person.post('/api/transcribe', { audio: btoa('clip'), mime: 'audio/aac', purpose: 'describe', ...fields });
}

test.each([
  ['audio/aac', 'clip.aac'],
  ['audio/webm;codecs=opus', 'clip.webm'],
  ['audio/mp4; codecs=mp4a.40.2', 'clip.m4a'],
])('a clip in %s goes to the model as %s', async (mime, name) => {
  model.hear(' δύο αυγά\n');
  expect(await transcribe({ mime })).toEqual({ status: 200, body: { text: 'δύο αυγά' } });
  expect([model.clips[0]?.name, await model.clips[0]?.text()]).toEqual([name, 'clip']);
});

test('silence is an empty text, and what is no audio is refused', async () => {
  expect(await transcribe()).toEqual({ status: 200, body: { text: '' } });
  expect((await transcribe({ mime: 'text/html' })).status).toBe(415);
});

// The endpoint's own status is not passed on: a 500 becomes a 503, while a 400, and a 200 whose
// body has no usable text, become a 422.
test.each([
  [500, 'Down', 503],
  [400, 'Unsupported format', 422],
  [200, '{"words":7}', 422],
])('an endpoint that answers %d "%s" gives a %d', async (answered, body, status) => {
  model.goDown(answered, body);
  expect((await transcribe()).status).toBe(status);
});

test.each([
  ['without a model', {}],
  [
    "at another address, which is not given the first one's key",
    { ...model.settings, TRANSCRIBE_URL: model.settings.MODEL_URL ?? '' },
  ],
])('it is a 503 %s', async (_, settings) => {
  // The model is chosen by the settings at the start, so each case needs a service of its own.
  const other = await startTestService(settings);
  onTestFinished(other.close);
  expect((await transcribe({}, other)).status).toBe(503);
});
