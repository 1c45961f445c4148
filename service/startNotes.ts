/*
 * Turns the settings into sentences and returns them without printing anything. Each helper reads
 * only the settings of its own topic and picks a wording by whether they are set, often naming the
 * variable that would change the situation.
 */
import { outboxFolder } from './outside/outbox';
import type { Settings } from './settings';

/** What the operator should know about the way the service is set up, a line each. */
export function startNotes(settings: Settings, shelfNotes: readonly string[]): string[] {
  // modelNotes gives two lines, mailNotes one with SMTP_URL and three without. With no shelf notes
  // that makes six or eight lines in all.
  return [
    dataNote(settings),
    ...shelfNotes,
    ...modelNotes(settings),
    foodNote(settings),
    adminNote(settings),
    ...mailNotes(settings),
  ];
}

function dataNote({ DATABASE_URL, DATA_DIR }: Settings): string {
  // Only the name of the variable is shown, since a database URL can contain a password.
  if (DATABASE_URL) return 'Data is kept in the PostgreSQL database of DATABASE_URL.';
  return `Data is kept in ${DATA_DIR}. For a deployment, see docs/deployment.md.`;
}

function modelNotes({ MODEL_NAME, TRANSCRIBE_NAME }: Settings): string[] {
  return [
    MODEL_NAME
      ? `Meals and labels are read by ${MODEL_NAME}.`
      : 'No model: photos are not read, descriptions only simply. Set MODEL_URL, MODEL_NAME and, if needed, MODEL_KEY.',
    TRANSCRIBE_NAME ? `Speech is transcribed by ${TRANSCRIBE_NAME}.` : 'No voice input. Set TRANSCRIBE_NAME for it.',
  ];
}

function foodNote({ FOOD_DATABASE, FOOD_DATABASE_URL }: Settings): string {
  if (FOOD_DATABASE === 'off') return 'The open food database is not asked.';
  // The URL is parsed only when the lookup is on, and new URL throws if it is not absolute. host
  // leaves out the path and any credentials, but keeps a port that is not the default.
  return `Unknown products are looked up at ${new URL(FOOD_DATABASE_URL).host}. Set FOOD_DATABASE=off to stop that.`;
}

function adminNote({ ADMIN_PASSWORD }: Settings): string {
  if (ADMIN_PASSWORD) return 'The admin console is at /admin. Its server password is ADMIN_PASSWORD.';
  return 'No server password: /admin refuses its set-up and the owner. Set ADMIN_PASSWORD in the environment or in .env.';
}

function mailNotes({ SMTP_URL, DATA_DIR, LOCAL_SIGN_UP, FIRST_USER_EMAIL }: Settings): string[] {
  const byInvitation = FIRST_USER_EMAIL
    ? `People come by invitation or from an open domain. ${FIRST_USER_EMAIL} needs neither.`
    : 'People come by invitation or from an open domain. Set FIRST_USER_EMAIL to let the first one in.';
  if (SMTP_URL) return [byInvitation];
  // Without SMTP_URL the line about invitations still appears, unless LOCAL_SIGN_UP is 'open' and
  // takes its place.
  return [
    'Local mode: only this machine can connect, and no mail is sent. Set SMTP_URL to change both.',
    `Sign-in codes are shown here and kept in ${outboxFolder(DATA_DIR)}.`,
    LOCAL_SIGN_UP === 'open' ? 'Any address may sign up.' : byInvitation,
  ];
}
