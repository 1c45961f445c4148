/*
 * Runs the app on simulated phones against a test service, and checks what becomes of one person's
 * data when sessions begin, fail, end or change hands. Tests start from `livedIn` or the barer
 * `openingScene`, hold or lose requests through `world`, then judge the outcome on the phone and
 * in the cloud. Holding a request fixes the order of a race: start the work, intercept its
 * request, change the session, then answer. Restarts matter because storage outlives them and
 * memory does not. The tests share one service, which closes after the last.
 */
import { eq } from 'drizzle-orm';
import { afterAll, describe, expect, test } from 'vitest';
import { MINUTE_MS } from '@/lib/time/instant';
import { people } from '../service/people/schema';
import type { SignedIn } from '../service/testing/client';
import { mealOf } from '../service/testing/records';
import { startTestService } from '../service/testing/service';
import { cloudOf, hasCloudPhoto } from './world/cloud';
import type { Device } from './world/device';
import { openingScene } from './world/scene';
import { losing, OFFLINE, type World } from './world/world';

const service = await startTestService();
afterAll(service.close);

const WEIGH_IN = { asOf: '2025-01-01T08:00:00.000Z', bodyFatPct: null, heightCm: null, source: 'manual' } as const;

/** Eleni's phone, with something of hers in every store, and a meal that she has not sent. */
async function livedIn() {
  const scene = await openingScene(service);
  const { world, phone } = scene;
  const { useBasket, useCapture, useHealth, useProposals, useReadings, useUndo } = phone.app.stores;
  await phone.store(mealOf('sent', ['feta']));
  await phone.attachPhoto('sent');
  phone.settings.setSettings({ goalWeightKg: 60, themePref: 'dark' });
  await world.sync(phone);
  // Stored after the sync, and `store` asks for no push, so the cloud holds 'sent' while this meal
  // is on the phone alone.
  await phone.store(mealOf('unsent', ['soup']));
  useBasket.getState().add('feta');
  useHealth.setState({ connected: true });
  // Zero readings left is a known value, unlike the null that `expectNothingOfEleni` wants after a
  // wipe.
  useReadings.setState({ left: 0 });
  useCapture.getState().turnToday('2024-12-30');
  useProposals.getState().remember({ id: 'p', kind: 'link', code: '52', externalId: 'pk:1', name: '', at: 0 });
  useUndo.getState().show('Not sent', () => {}, 'Retry');
  phone.queryClient.setQueryData(['meals'], ['sent']);
  return scene;
}

/**
 * Each value differs from what `livedIn` leaves behind, so a store that the wipe passes over fails
 * here. A new store with personal data needs a line in both functions.
 */
async function expectNothingOfEleni(phone: Device): Promise<void> {
  const { useBasket, useCapture, useHealth, useProposals, useReadings, useUndo } = phone.app.stores;
  expect(await phone.mealIds()).toEqual([]);
  // The goal of 60 goes back to null, while the dark theme stays with the phone.
  expect(phone.settings).toMatchObject({ goalWeightKg: null, settingsUpdatedAt: null, themePref: 'dark' });
  expect(phone.account.monthVersions).toEqual({});
  expect([useBasket.getState().lines, useProposals.getState().sent]).toEqual([[], {}]);
  expect([useHealth.getState().connected, useReadings.getState().left]).toEqual([false, null]);
  expect([useUndo.getState().offer, useCapture.getState().turned]).toEqual([null, null]);
  expect(phone.queryClient.getQueryData(['meals'])).toBeUndefined();
}

const photoFiles = ({ app }: Device) => [...app.storage.storedPhotos.keys()].filter((uri) => uri.includes('/photos/'));

describe('when Eleni leaves the device', () => {
  const leavings: Record<string, (phone: Device, next: SignedIn) => Promise<unknown>> = {
    'by signing out': (phone) => phone.app.afterSignOut(phone.queryClient),
    'by deleting her account': (phone) => phone.app.afterDeleteAccount(phone.queryClient),
    'to somebody who signs in': (phone, next) => phone.signIn(next),
    'to somebody whose token the start-up finds': async (phone, next) => {
      // Her unsent meal has to go up first: a start that finds somebody else's token over unsent
      // work signs nobody in, as a test below shows.
      await phone.app.pushCloudNow();
      await phone.app.writeSessionToken(next.token);
      await phone.app.bootCloudSession(phone.queryClient);
    },
  };

  test.each(Object.entries(leavings))('%s, a late reply to a pull brings nothing back', async (_way, leave) => {
    const { world, eleni, phone } = await livedIn();
    // The reset comes after the sync in `livedIn`, so that the pull has a month to fetch again;
    // the request held below is one for months.
    phone.account.resetSyncState();
    const pull = phone.app.pullAndMergeCloud();
    const request = await world.intercept('GET /api/sync?months');
    // The request reaches the service before she leaves, so the reply held back is one to her own
    // session.
    await request.arrive();

    const nikos = await service.signIn();
    await world.finish(leave(phone, nikos));
    await request.answer();
    await pull;
    // Work that was merely put off gets a minute to run, so it would show in the checks below.
    await world.wait(MINUTE_MS);
    await expectNothingOfEleni(phone);
    // Two of the four ways bring in Nikos and two bring in nobody, so the check asks just that it
    // is no longer her.
    expect(phone.account.lastUserId).not.toBe(eleni.id);
    expect(await cloudOf(nikos)).toMatchObject({ liveIds: [], settings: null });
  });

  test.each(['PUT /api/photo', 'PUT /api/sync'])('a push that waits for %s sends and writes no more', async (line) => {
    const { world, phone } = await livedIn();
    // Without this photo the push might have no PUT /api/photo to wait for in the first case.
    await phone.attachPhoto('unsent');
    const push = phone.app.pushCloudNow();
    const request = await world.intercept(line);
    await request.arrive();

    const nikos = await service.signIn();
    await world.finish(phone.signIn(nikos));
    // Counted once Nikos is in, so the requests of his own sign-in are included. Whatever is added
    // after this comes from the old push going on.
    const sent = world.network.sent.length;
    await request.answer();
    await world.finish(push);
    expect(world.network.sent).toHaveLength(sent);
    await expectNothingOfEleni(phone);
  });

  test('no pull can start while she is signing out', async () => {
    const { world, phone } = await livedIn();
    const signOut = phone.app.afterSignOut();
    const request = await world.intercept('POST /api/auth');
    // Not awaited, because the sign-out is still held at its request and the pull has to be tried
    // in that gap.
    void phone.app.pullAndMergeCloud();
    // The rejection is the pass: it means that the pull put no GET on the network.
    await expect(world.intercept('GET')).rejects.toThrow('Nobody sent');
    await request.answer();
    await signOut;
  });

  test.each([
    ['fails', (world: World, phone: Device) => world.finish(phone.app.bootCloudSession(), OFFLINE)],
    [
      'is slow',
      async (world: World, phone: Device) => {
        void phone.app.bootCloudSession();
        // Taken out of `open`, the request gets no answer, so the check is still undecided when
        // the push is scheduled.
        world.network.open.delete(await world.intercept('GET /api/auth'));
        phone.app.scheduleCloudPush();
      },
    ],
  ])("nothing of hers goes out under somebody else's token when the start-up check %s", async (_how, start) => {
    const { world, phone } = await livedIn();
    await phone.attachPhoto('unsent');
    const nikos = await service.signIn();
    await phone.app.writeSessionToken(nikos.token);
    // The token is written before the restart, so the new process finds Nikos's token beside
    // Eleni's diary.
    await phone.restart();

    await start(world, phone);
    await world.wait(MINUTE_MS);
    expect(await hasCloudPhoto(nikos, 'unsent')).toBe(false);
    expect(await cloudOf(nikos)).toMatchObject({ liveIds: [], settings: null });
    expect(phone.account.user).toBeNull();
    // Keeping the cloud clean by wiping the phone would not do: both meals stay until it is known
    // whose session this is.
    expect(await phone.mealIds()).toEqual(['sent', 'unsent']);
  });

  test('what she has not sent is told to the next sign-in, and outlives a restart before the answer', async () => {
    const { world, eleni, phone } = await livedIn();
    phone.settings.setSettings({ goalWeightKg: 59 });
    // She has an unsent meal and a changed goal, yet signing in as herself would lose neither,
    // hence null.
    expect(await phone.app.lostBySignIn(eleni)).toBeNull();
    const nikos = await service.signIn();
    await phone.app.writeSessionToken(nikos.token);
    // 'sent' is in the cloud already, so 'unsent' is the one meal counted; the goal changed from
    // 60 to 59 accounts for the settings.
    expect(await phone.app.lostBySignIn(nikos)).toEqual({ meals: 1, settings: true });

    await phone.restart();
    await world.finish(phone.app.bootCloudSession(phone.queryClient));
    // The start finds Nikos's token but lets nobody in, which leaves the diary whole for Eleni's
    // return.
    expect(phone.account.user).toBeNull();
    await world.finish(phone.signIn(eleni));
    await world.wait(0);
    expect(await cloudOf(eleni)).toMatchObject({ liveIds: ['sent', 'unsent'], settings: { goalWeightKg: 59 } });
  });

  test('a wipe that fails lets nobody in, and is done by the next start', async () => {
    const { world, phone } = await livedIn();
    // With everything sent, there is no unsent work to keep the next start from handing the phone
    // over.
    await world.sync(phone);
    const nikos = await service.signIn();
    // The failing method sits on this launch's repository. The restart below opens another, so the
    // disk works again without any undoing.
    phone.diary.replaceDiary = () => Promise.reject(new Error('Disk full'));
    await expect(world.finish(phone.signIn(nikos))).rejects.toThrow('Disk full');
    expect(phone.account.user).toBeNull();

    await phone.restart();
    // `signIn` stored Nikos's token before the wipe failed, so the start finds it and can finish
    // the change of person.
    await world.finish(phone.app.bootCloudSession(phone.queryClient));
    expect(phone.account.user?.id).toBe(nikos.id);
    await expectNothingOfEleni(phone);
  });
});

test('an account that a restore has lost is made anew from the device, which a restart does not wipe', async () => {
  const { world, eleni, phone } = await livedIn();
  await world.sync(phone);
  await service.db.delete(people).where(eq(people.id, eleni.id));
  // The same address gives a new account, so to the phone she comes back as somebody else.
  const anew = await service.signIn({ email: eleni.email });
  await phone.app.writeSessionToken(anew.token);
  await phone.restart();
  await world.finish(phone.app.bootCloudSession());
  // Both meals count, even the one synced earlier, since the new account holds neither of them.
  expect(await phone.app.lostBySignIn(anew)).toEqual({ meals: 2, settings: true });

  // This must come before the sign-in, which would otherwise treat the diary as another person's
  // and lose what was just counted.
  await phone.app.adoptDiary(anew);
  await world.finish(phone.signIn(anew));
  await world.wait(0);
  expect(await cloudOf(anew)).toMatchObject({ liveIds: ['sent', 'unsent'], settings: { goalWeightKg: 60 } });
  expect(await hasCloudPhoto(anew, 'sent')).toBe(true);
});

test.each([
  ['the start-up check', (phone: Device) => phone.app.bootCloudSession()],
  ['a push', (phone: Device) => phone.app.pushCloudNow()],
])('a dead token met by %s ends the session, and the same person carries on where she was', async (_by, meet) => {
  const { world, eleni, phone } = await livedIn();
  await phone.app.writeSessionToken('dead');
  // Meeting the dead token may reject or resolve, depending on the way; what matters is the state
  // it leaves.
  await Promise.allSettled([world.finish<unknown>(meet(phone))]);
  // The session goes but `lastUserId` stays, so her next sign-in can be told from a stranger's and
  // keeps the unsent meal.
  expect(phone.account).toMatchObject({ user: null, lastUserId: eleni.id });

  await world.finish(phone.signIn(eleni));
  await world.wait(0);
  expect((await cloudOf(eleni)).liveIds).toEqual(['sent', 'unsent']);
});

test.each([
  ['GET /api/auth', (phone: Device) => phone.app.bootCloudSession()],
  ['GET /api/sync', (phone: Device) => phone.app.pullAndMergeCloud()],
])('a late refusal of the old token at %s leaves the new session alone', async (line, ask) => {
  const { world, eleni, phone } = await openingScene(service);
  await phone.app.writeSessionToken('dead');
  // The request sets out with the dead token and is answered after the sign-in has stored a good
  // one, so the refusal concerns a session already replaced.
  const asking = ask(phone);
  const request = await world.intercept(line);
  await world.finish(phone.signIn(eleni));
  await request.answer();
  await asking;
  expect(phone.account.user?.id).toBe(eleni.id);
});

test.each([
  ['her own', true, ['unsent']],
  ["somebody else's", false, []],
])('a start that finds a token but no stored account judges %s diary by its meals', async (_whose, own, sent) => {
  const { world, eleni, phone } = await openingScene(service);
  await phone.store(mealOf('unsent', ['soup'], { userId: own ? eleni.id : 'nikos' }));
  // With the stored account gone, the `userId` on the meal is what tells whose diary this is.
  phone.app.storage.storedValues.delete('velmaris.account');
  await phone.restart();
  await world.finish(phone.app.bootCloudSession());
  // The meal stays on the phone in both cases; ownership decides whether it is sent.
  expect([await phone.mealIds(), (await cloudOf(eleni)).liveIds]).toEqual([['unsent'], sent]);
});

test('a settings change made before the first pull has succeeded joins the cloud settings', async () => {
  const { world, eleni, phone } = await openingScene(service);
  phone.settings.setSettings({ goalWeightKg: 60, baskets: [{ id: 'weekly', name: 'Weekly', lines: [] }] });
  phone.settings.setSettings({ snapshots: [{ ...WEIGH_IN, id: 'first', weightKg: 70 }] });
  await world.sync(phone);
  const before = (await cloudOf(eleni)).settings;

  const tablet = await world.addDevice('tablet');
  // The sign-in itself succeeds offline, but its first pull does not, so the tablet makes its
  // changes without having seen the cloud settings.
  await world.finish(tablet.signIn(eleni), OFFLINE);
  expect(tablet.warnings).toEqual(['first sync after sign-in failed; it will be tried again']);
  tablet.settings.setSettings({ units: 'imperial' });
  tablet.settings.setSettings({
    snapshots: [{ ...WEIGH_IN, id: 'next', asOf: '2025-01-28T08:00:00.000Z', weightKg: 69 }],
  });
  await tablet.store(mealOf('lunch', ['feta']));
  await tablet.restart();
  await world.finish(tablet.app.bootCloudSession(), OFFLINE);
  // Pulls are lost during these fifteen seconds, so the lunch and the settings have to arrive
  // without one.
  await world.wait(MINUTE_MS / 4, losing('GET /api/sync'));
  expect((await cloudOf(eleni)).liveIds).toEqual(['lunch']);
  // The goal and basket from the phone survive beside the tablet's units, and the weigh-ins of
  // both are kept, the later one (69) first.
  expect((await cloudOf(eleni)).settings).toEqual({
    ...before,
    units: 'imperial',
    snapshots: [69, 70].map((weightKg) => expect.objectContaining({ weightKg })),
  });
});

describe('when a store cannot be read at the start', () => {
  async function restartWithout(unreadable: string, phone: Device): Promise<void> {
    const { storedValues } = phone.app.storage;
    // An own property hides the Map's method for the one key, so the failure lasts just as long as
    // the start does.
    storedValues.get = (key) => {
      if (key === unreadable) throw new Error('Storage is busy');
      // Goes through the prototype, because `storedValues.get` is now this function and would call
      // itself without end.
      return Map.prototype.get.call(storedValues, key);
    };
    await phone.restart();
    // Removing the own property uncovers the Map's method again, so later reads work.
    Reflect.deleteProperty(storedValues, 'get');
  }

  test('a changed setting costs neither the stored settings nor those in the cloud', async () => {
    const { world, eleni, phone } = await livedIn();
    await restartWithout('velmaris.settings', phone);
    await world.finish(phone.app.bootCloudSession(), OFFLINE);
    phone.settings.setSettings({ units: 'imperial' });
    await world.finish(phone.app.pushCloudNow());
    await world.sync(phone);
    // The goal of 60 shows that the defaults standing in for the unread settings were not pushed
    // over the real ones.
    expect((await cloudOf(eleni)).settings).toMatchObject({ goalWeightKg: 60, units: 'imperial' });

    await phone.restart();
    // Back to metric: the change made while the store was unread reached the cloud but did not
    // overwrite the stored copy.
    expect(phone.settings).toMatchObject({ goalWeightKg: 60, units: 'metric' });
  });

  test('signing out still erases it', async () => {
    const { world, phone } = await livedIn();
    await restartWithout('velmaris.settings', phone);
    await world.finish(phone.app.afterSignOut());
    // Memory alone could look erased, so a new process reads the store again.
    await phone.restart();
    expect(phone.settings.goalWeightKg).toBeNull();
  });

  test('signing in again keeps the meals that were not sent', async () => {
    const { world, eleni, phone } = await openingScene(service);
    await phone.store(mealOf('unsent', ['soup'], { userId: eleni.id }));
    await restartWithout('velmaris.account', phone);
    await world.finish(phone.signIn(eleni));
    expect(await phone.mealIds()).toEqual(['unsent']);
  });
});

test('the last push counts the changes, deletions, photos and settings that it could not send', async () => {
  const { world, phone } = await livedIn();
  await phone.store(mealOf('photographed', ['pie']));
  await phone.attachPhoto('photographed');
  // 'unsent' and the settings get through; 'photographed' still counts as one because its photo
  // was lost.
  expect(await world.finish(phone.app.pushEverything(), losing('PUT /api/photo'))).toEqual({
    meals: 1,
    settings: false,
  });
  await phone.diary.softDeleteMeal('sent');
  await phone.diary.updateMeal('unsent', { notes: 'cold' });
  phone.settings.setSettings({ goalWeightKg: 59 });
  // Three meals: 'sent' is deleted, 'unsent' has new notes and 'photographed' still lacks its
  // photo in the cloud. The goal of 59 makes the settings count too.
  expect(await world.finish(phone.app.pushEverything(), OFFLINE)).toEqual({ meals: 3, settings: true });
  expect(phone.warnings).toContain('last push failed');
  expect(await world.finish(phone.app.pushEverything())).toBeNull();
});

test('a photo whose files are gone is nothing that signing out could lose', async () => {
  const { world, phone } = await livedIn();
  await phone.attachPhoto('unsent');
  phone.app.storage.storedPhotos.clear();
  // The meal itself can still be sent, and a photo without a file must not hold up signing out for
  // good.
  expect(await world.finish(phone.app.pushEverything())).toBeNull();
});

describe.each(['resetEverything', 'afterDeleteAccount'] as const)('%s', (flow) => {
  test('deletes the photos', async () => {
    const { world, phone } = await livedIn();
    expect(photoFiles(phone)).not.toEqual([]);
    await world.finish(phone.app[flow]());
    expect(photoFiles(phone)).toEqual([]);
  });

  test('changes nothing when the cloud fails, and the sync goes on', async () => {
    const { world, eleni, phone } = await livedIn();
    await expect(world.finish(phone.app[flow](), OFFLINE)).rejects.toThrow();
    await world.wait(MINUTE_MS / 4);
    // 'unsent' was not in the cloud before, so its arrival shows that pushing resumed after the
    // failure.
    expect(await cloudOf(eleni)).toMatchObject({ liveIds: ['sent', 'unsent'], settings: { goalWeightKg: 60 } });
  });
});

test('a reset waits for the push on its way, keeps the session, and reaches the other device', async () => {
  const { world, eleni, phone } = await livedIn();
  const tablet = await world.addSignedInDevice('tablet', eleni);
  tablet.settings.setSettings({ baskets: [{ id: 'unknown-to-the-phone', name: 'Weekly', lines: [] }] });
  await world.sync(tablet);
  void phone.app.pushCloudNow();
  const request = await world.intercept('PUT /api/sync');
  const reset = phone.app.resetEverything();
  // Lets the reset get as far as it can while the push is held. Had it erased the cloud already,
  // the push could bring the meals back.
  await world.drain();
  await request.answer();
  await world.finish(reset);
  expect(await phone.mealIds()).toEqual([]);

  await world.wait(MINUTE_MS / 4);
  await world.sync(tablet);
  expect((await cloudOf(eleni)).liveIds).toEqual([]);
  expect(await tablet.diary.listRecentDays()).toEqual([]);
  // Even the basket that the phone had not seen is cleared, while the theme stays.
  expect(tablet.settings).toMatchObject({ goalWeightKg: null, themePref: 'dark', baskets: [] });
});
