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
}

/** What a service in local mode has mailed to the address, oldest first. */
export function mailsTo(dataDir: string, email: string): OutboxMail[] {
  const folder = outboxFolder(dataDir);
  const files = existsSync(folder) ? readdirSync(folder).filter((file) => file.endsWith('.txt')) : [];
  return files
    .sort()
    .map((file) => readFileSync(join(folder, file), 'utf8'))
    .filter((text) => text.startsWith(`To: ${email.toLowerCase()}\n`))
    .map((text) => {
      const [link, invite] = text.match(/^http\S+\?invite=(\S+)$/m) ?? [];
      return { text, code: text.match(/^Subject: (\d{6}) /m)?.[1], link, invite };
    });
}

export function lastMailTo(dataDir: string, email: string): OutboxMail {
  const mail = mailsTo(dataDir, email).at(-1);
  if (!mail) throw new Error(`Nothing was mailed to ${email}`);
  return mail;
}
