// A program of its own, because Playwright can't load the service's database modules.
import { openEmbedded } from '../../service/db/embedded';
import { approveWaiting } from '../../service/testing/proposals';

const [dataDir = '', code = ''] = process.argv.slice(2);
const { db, close } = await openEmbedded(dataDir);
await approveWaiting(db, code).finally(close);
