import { createHash, randomBytes, scrypt, timingSafeEqual } from 'node:crypto';

const TOKEN_BYTES = 32;
const SALT_BYTES = 16;
const KEY_BYTES = 32;

export function newToken(): string {
  return randomBytes(TOKEN_BYTES).toString('base64url');
}

/** How a token is stored and looked up. A token is far too random to be guessed back from it. */
export function digest(token: string | Buffer): string {
  return createHash('sha256').update(token).digest('base64url');
}

/** How a guessable secret is stored: salted and slow, so that a copy of the database does not give it away. */
export async function hashSecret(secret: string): Promise<string> {
  const salt = randomBytes(SALT_BYTES).toString('hex');
  return `${salt}:${(await derive(secret, salt)).toString('hex')}`;
}

export async function matchesSecret(secret: string, hash: string): Promise<boolean> {
  const [salt = '', key = ''] = hash.split(':');
  return timingSafeEqual(await derive(secret, salt), Buffer.from(key, 'hex'));
}

function derive(secret: string, salt: string): Promise<Buffer> {
  return new Promise((resolve, reject) => {
    scrypt(secret, salt, KEY_BYTES, (error, key) => (error ? reject(error) : resolve(key)));
  });
}
