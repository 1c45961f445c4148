import { expect, onTestFinished, test, vi } from 'vitest';
import { openDatabase } from './database.web';

vi.mock('./expoSqlite', () => ({ openExpoSqlite: vi.fn() }));

test('on an origin without locks the opening fails, and leaves nothing behind to fail later', async () => {
  vi.useFakeTimers().stubGlobal('navigator', {});
  onTestFinished(() => void vi.useRealTimers().unstubAllGlobals());

  await expect(openDatabase('diary.db', () => {})).rejects.toThrow();
  expect(vi.getTimerCount()).toBe(0);
});
