/*
 * Words the invitation mail in the reader's language and sends it for a draft that is already
 * stored. If sending fails, the draft is undone and the wait on the address lifted before the
 * failure goes on to the caller. The token in the link exists in clear only in the draft, as the
 * table keeps just its digest.
 */
import type { UiLocale } from '@/i18n/locale';
import { MINUTE_MS } from '@/lib/time/instant';
import { type Limit, release } from '../limits/limits';
import type { MailText } from '../outside/mail';
import type { Person } from '../people/schema';
import type { Services } from '../services';
import { type Draft, discardDraft, INVITATION_DAYS } from './invitations';

export const INVITE_WAIT: Limit = { name: 'invite-wait', max: 1, windowMs: MINUTE_MS, fields: { reason: 'busy' } };

const INVITATION_MAIL: Record<UiLocale, (link: string, inviter: string) => MailText> = {
  en: (link, inviter) => ({
    subject: 'You are invited to Velmaris',
    paragraphs: [
      `${inviter} invites you to Velmaris, a food diary with a grocery-price companion. Make your account here:`,
      link,
      `The link works once, for ${INVITATION_DAYS} days.`,
    ],
  }),
  el: (link, inviter) => ({
    subject: 'Έχεις πρόσκληση για το Velmaris',
    paragraphs: [
      `${inviter} σε προσκαλεί στο Velmaris, ένα ημερολόγιο διατροφής που ξέρει και τις τιμές του σούπερ μάρκετ. Φτιάξε τον λογαριασμό σου εδώ:`,
      link,
      `Ο σύνδεσμος ισχύει μία φορά, για ${INVITATION_DAYS} μέρες.`,
    ],
  }),
};

const OPERATORS: Record<UiLocale, string> = { en: 'The Velmaris team', el: 'Η ομάδα του Velmaris' };

/**
 * The operators' Greek name has its own article, so only a person's name gets one in front.
 */
function nameOf(inviter: Person | null, lang: UiLocale): string {
  // A Greek sentence cannot open with a bare name.
  const article = lang === 'el' ? 'Ο/Η ' : '';
  return inviter ? `${article}${inviter.name} (${inviter.email})` : OPERATORS[lang];
}

/** An invitation that could not be mailed takes no place, and the link that it replaced works again. */
export async function mailInvitation({ db, sendMail, publicUrl }: Services, draft: Draft, inviter: Person | null) {
  const link = `${publicUrl}/join?invite=${draft.token}`;
  await sendMail({ to: draft.email, ...INVITATION_MAIL[draft.lang](link, nameOf(inviter, draft.lang)) }).catch(
    async (failure) => {
      await discardDraft(db, draft);
      // INVITE_WAIT allows one invitation a minute to an address, so without this a retry straight
      // after the failure would be refused.
      await release(db, INVITE_WAIT, draft.email);
      // Thrown on so that sendMyInvite can give back the day's attempt.
      throw failure;
    },
  );
}
