import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { spawnService } from '../../service/testing/process';

export type ServiceSettings = Record<string, string>;

export interface RunningService {
  origin: string;
  dataDir: string;
  stop(): Promise<void>;
}

/** Every test comes from the same address, and together they sign in more often than one client may. */
const ROOMY_LIMITS = { CLIENT_CODES_PER_HOUR: '10000', SIGN_UPS_PER_DAY: '10000' };

export const SERVER_PASSWORD = 'only for the tests';

/** The real service, on a free port and an empty database. */
export async function startService(settings: ServiceSettings = {}): Promise<RunningService> {
  const dataDir = mkdtempSync(join(tmpdir(), 'velmaris-'));
  const env = { DATA_DIR: dataDir, ADMIN_PASSWORD: SERVER_PASSWORD, ...ROOMY_LIMITS, ...settings };
  const service = await spawnService(env);

  return {
    origin: service.url,
    dataDir,
    async stop() {
      await service.stop();
      rmSync(dataDir, { recursive: true, force: true });
    },
  };
}
