/*
 * Puts three devices of one person through a seeded series of random steps, then lets everything
 * settle and compares what is left. `Run` performs the steps and keeps a ledger of what the person
 * did. The ledger judges the cloud, and the cloud is then the measure for each device, so the
 * network must be drained and the devices synced before any check.
 */
import { afterAll, expect, onTestFailed, test } from 'vitest';
import { sharedIdOf } from '@/lib/diary/movedMeals';
import type { DiaryRows } from '@/lib/meal/records';
import { unique } from '@/lib/values/lists';
import { seededRandom } from '../bench/support/random';
import { startTestService } from '../service/testing/service';
import { liveMealRecords, mealRecords, settingRecords, standingMeals } from './random/ledger';
import { Run } from './random/run';
import { cloudOf, hasCloudPhoto } from './world/cloud';
import { openingScene } from './world/scene';

// More seeds:  SIMULATION_SEEDS=1000 npx vitest run simulation/random
// One again:   SIMULATION_FIRST_SEED=417 SIMULATION_SEEDS=1 npx vitest run simulation/random
const FIRST_SEED = Number(process.env.SIMULATION_FIRST_SEED ?? 1);
/**
 * By default seeds 1 to 12; with a first seed of 417 and a count of 1, just 417.
 */
const SEEDS = Array.from({ length: Number(process.env.SIMULATION_SEEDS ?? 12) }, (_, index) => FIRST_SEED + index);

const STEPS = 300;
/** A meal's news reaches the device that has its photo, the photo reaches the cloud, and its path the others. */
const SYNC_ROUNDS = 3;

const service = await startTestService();
afterAll(service.close);

function photoPathsIn({ meals }: DiaryRows): Record<string, string> {
  const paths = meals.flatMap(({ id, deletedAt, photoRemotePath: path }) => (path && !deletedAt ? [[id, path]] : []));
  return Object.fromEntries(paths);
}

test.each(SEEDS)('three devices end with all that the person entered, seed %d', async (seed) => {
  const { world, eleni, phone } = await openingScene(service);
  const tablet = await world.addSignedInDevice('tablet', eleni);
  const devices = [phone, tablet, await world.addSignedInDevice('laptop', eleni, 'json')];
  world.network.modelIsUp = false;
  // Every choice of the run draws on this one generator, so an extra draw anywhere changes what
  // follows for the same seed.
  const run = new Run(world, eleni, devices, seededRandom(seed));
  onTestFailed(() => void process.stdout.write(`Seed ${seed}:\n${run.story.join('\n')}\n`));

  for (let step = 0; step < STEPS; step++) await run.step();
  await world.drain();
  for (let round = 0; round < SYNC_ROUNDS; round++) {
    for (const device of devices) await world.sync(device);
  }

  const cloud = await cloudOf(eleni);
  const photoPaths = photoPathsIn(cloud.diary);
  const settings = settingRecords(cloud.settings ?? {});
  expect(run.ledger.wrongIn(new Map([...mealRecords(standingMeals(cloud.diary)), ...settings]))).toEqual([]);
  // A moved meal has a new id but keeps its shared id, so an original and its moved copy both left
  // live would show up here as a duplicate.
  const liveMeals = cloud.liveIds.map(sharedIdOf);
  expect(liveMeals, 'each meal once').toEqual(unique(liveMeals));
  // The ledger may still list copies that a sync has removed, so only live ones are held to having
  // a photo.
  for (const id of cloud.liveIds.filter((liveId) => run.ledger.photos.has(liveId))) {
    expect([photoPaths[id], await hasCloudPhoto(eleni, id)], 'a photo').toEqual([id, true]);
  }
  for (const device of devices) {
    const diary = await device.diary.exportDiary();
    // Keyed by the copy's own id, not the shared one, so a device must also agree with the cloud
    // on which copy is live.
    expect(liveMealRecords(diary), device.name).toEqual(liveMealRecords(cloud.diary));
    expect(photoPathsIn(diary), device.name).toEqual(photoPaths);
    expect(settingRecords(device.settings), device.name).toEqual(settings);
    expect(device.warnings, device.name).not.toContain('analysis failed');
    expect(await device.app.unsentWork(), device.name).toBeNull();
  }
});
