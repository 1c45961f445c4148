import { outboxFolder } from './outside/outbox';
import type { Settings } from './settings';

/** What the operator should know about the way the service is set up, a line each. */
export function startNotes(settings: Settings): string[] {
  return [dataNote(settings), shelfNote(settings), ...mailNotes(settings)];
}

function dataNote({ DATABASE_URL, DATA_DIR }: Settings): string {
  if (DATABASE_URL) return 'Data is kept in the PostgreSQL database of DATABASE_URL.';
  return `Data is kept in ${DATA_DIR}. For a deployment, set DATABASE_URL.`;
}

function shelfNote({ SHELF_CATALOG_FILE }: Settings): string {
  if (SHELF_CATALOG_FILE) return `The shop's products and prices come from ${SHELF_CATALOG_FILE}.`;
  return "The shop's products and prices are made-up samples. Set SHELF_CATALOG_FILE to serve real ones.";
}

function mailNotes({ SMTP_URL, DATA_DIR, LOCAL_SIGN_UP, FIRST_USER_EMAIL }: Settings): string[] {
  const byInvitation = FIRST_USER_EMAIL
    ? `People come by invitation or from an open domain. ${FIRST_USER_EMAIL} needs neither.`
    : 'People come by invitation or from an open domain. Set FIRST_USER_EMAIL to let the first one in.';
  if (SMTP_URL) return [byInvitation];
  return [
    'Local mode: only this machine can connect, and no mail is sent. Set SMTP_URL to change both.',
    `Sign-in codes are shown here and kept in ${outboxFolder(DATA_DIR)}.`,
    LOCAL_SIGN_UP === 'open' ? 'Any address may sign up.' : byInvitation,
  ];
}
