/*
 * Runs the service benchmarks one after another on the embedded database, and on a PostgreSQL
 * server too when `DATABASE_URL` is set and not empty.
 */
import { type Setup, withCluster } from './service/cluster';
import { measureCrowd } from './service/crowd';
import { measureHostile } from './service/hostile';
import { measureLongDiary } from './service/longDiary';

const { DATABASE_URL } = process.env;

const setups: Setup[] = [{ name: 'One instance on PGlite', instances: 1 }];
if (DATABASE_URL) setups.push({ name: 'Two instances on PostgreSQL', instances: 2, serverUrl: DATABASE_URL });

for (const setup of setups) {
  console.log(` ${setup.name}`);
  await withCluster(setup, measureCrowd);

  const single = { ...setup, instances: 1 };
  // Nested so that both clusters are up together, each with its own database, and one measurement
  // can push to either.
  await withCluster(single, (forShort) => withCluster(single, (forLong) => measureLongDiary(forShort, forLong)));
  await withCluster(single, measureHostile);
}
if (!DATABASE_URL) console.log(' Set DATABASE_URL to measure two instances on PostgreSQL as well.');
