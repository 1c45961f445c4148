/*
 * Checks that a connection lets go of the answers of finished reads and writes, by holding them
 * weakly and forcing a garbage collection.
 */
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { expect, test } from 'vitest';
import { connect } from '@/platform/database/database.fake';
import { connectionTo } from './connection';

setFlagsFromString('--expose-gc');
const collectGarbage: () => void = runInNewContext('gc');

test('no answer is held on to', async () => {
  const { read, write } = connectionTo(connect());
  const answers: WeakRef<object>[] = [];
  for (const run of [read, write, read, read]) {
    await run(async () => {
      const answer = {};
      answers.push(new WeakRef(answer));
      return answer;
    });
  }
  // A `WeakRef` keeps its target alive until the current job ends, so the collection has to happen
  // in a later one.
  await new Promise((resolve) => setTimeout(resolve));
  collectGarbage();
  expect(answers.filter((answer) => answer.deref())).toEqual([]);
});
