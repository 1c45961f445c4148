import { randomUUID } from 'node:crypto';
import { mkdir, rename, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { log } from '../log';
import { bodyOf, type SendMail } from './mail';

export function outboxFolder(dataDir: string): string {
  return join(dataDir, 'outbox');
}

/** Local mode: each mail is shown in the terminal and becomes a text file. The names sort in the order of sending. */
export function outboxMail(dataDir: string): SendMail {
  const folder = outboxFolder(dataDir);
  return async (mail) => {
    const sentAt = new Date().toISOString();
    const file = join(folder, `${sentAt.replaceAll(':', '-')}-${randomUUID().slice(0, 8)}`);
    const text = `To: ${mail.to}\nSubject: ${mail.subject}\n\n${bodyOf(mail)}`;

    await mkdir(folder, { recursive: true, mode: 0o700 });
    if (mail.picture) await writeFile(`${file}.jpg`, mail.picture);
    // Renamed into place, so that whoever watches the folder never reads half a mail.
    await writeFile(`${file}.part`, text);
    await rename(`${file}.part`, `${file}.txt`);
    log(`Mail, not sent (local mode):\n${text}`);
  };
}
