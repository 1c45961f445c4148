import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { outboxFolder } from '../outside/outbox';

export interface OutboxMail {
  /** The whole file: recipient, subject and body. */
  text: string;
  /** The sign-in code, if the mail holds one. */
  code?: string;
  /** The invitation link, if the mail holds one, and the token in it. */
  link?: string;
  invite?: string;
  picture?: Buffer;
}

/** What a service in local mode has mailed to the address, oldest first. */
export function mailsTo(dataDir: string, email: string): OutboxMail[] {
  const folder = outboxFolder(dataDir);
  const files = existsSync(folder) ? readdirSync(folder).filter((file) => file.endsWith('.txt')) : [];
  return files
    .sort()
    .map((file) => readMail(join(folder, file)))
    .filter(({ text }) => text.startsWith(`To: ${email.toLowerCase()}\n`));
}

function readMail(path: string): OutboxMail {
  const text = readFileSync(path, 'utf8');
  const [link, invite] = text.match(/^http\S+\?invite=(\S+)$/m) ?? [];
  const picturePath = path.replace(/\.txt$/, '.jpg');
  const picture = existsSync(picturePath) ? readFileSync(picturePath) : undefined;
  return { text, code: text.match(/^Subject: (\d{6}) /m)?.[1], link, invite, picture };
}

export function lastMailTo(dataDir: string, email: string): OutboxMail {
  const mail = mailsTo(dataDir, email).at(-1);
  if (!mail) throw new Error(`Nothing was mailed to ${email}`);
  return mail;
}
