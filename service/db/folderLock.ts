import { readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { StartError } from '../settings';

/** Two processes in one PGlite folder would corrupt it. Returns the function that frees the folder again. */
export function lockFolder(folder: string): () => void {
  const file = join(folder, 'service.pid');
  const unlock = () => rmSync(file, { force: true });
  while (!claim(file)) {
    const holder = Number(readFileSync(file, 'utf8'));
    if (isAnotherLiveProcess(holder)) {
      throw new StartError(`DATA_DIR is in use by process ${holder}. If that is not Velmaris, delete ${file}.`);
    }
    unlock();
  }
  return unlock;
}

function claim(file: string): boolean {
  try {
    writeFileSync(file, String(process.pid), { flag: 'wx' });
    return true;
  } catch (error) {
    if (hasCode(error, 'EEXIST')) return false;
    throw error;
  }
}

/** A restarted container hands out the same process id again, so our own id in the file is a leftover. */
function isAnotherLiveProcess(pid: number): boolean {
  if (!(pid > 0) || pid === process.pid) return false;
  try {
    return process.kill(pid, 0);
  } catch (error) {
    return hasCode(error, 'EPERM');
  }
}

function hasCode(error: unknown, code: string): boolean {
  return error instanceof Error && 'code' in error && error.code === code;
}
