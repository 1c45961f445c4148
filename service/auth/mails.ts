/*
 * Holds the words of the two mails that `sendCode` chooses between, in each interface language. An
 * address that may enter gets its code, and one that may not gets an explanation without it. The
 * `Record` over `UiLocale` makes the compiler demand both mails for a newly added language.
 */
import type { UiLocale } from '@/i18n/locale';
import type { MailText } from '../outside/mail';
import { CODE_MINUTES } from './codes';

/**
 * The minutes come from the constant that also sets the code's expiry, so the promise in the mail
 * cannot drift from it.
 */
export const CODE_MAIL: Record<UiLocale, (code: string) => MailText> = {
  en: (code) => ({
    subject: `${code} is your Velmaris code`,
    paragraphs: [
      `Your code for signing in to Velmaris is ${code}.`,
      `It works once, for ${CODE_MINUTES} minutes. If you did not ask for it, you can ignore this email.`,
    ],
  }),
  el: (code) => ({
    subject: `${code} — ο κωδικός σου για το Velmaris`,
    paragraphs: [
      `Ο κωδικός σου για τη σύνδεση στο Velmaris είναι ${code}.`,
      `Ισχύει μία φορά, για ${CODE_MINUTES} λεπτά. Αν δεν τον ζήτησες εσύ, αγνόησε αυτό το email.`,
    ],
  }),
};

/**
 * Plain texts, not functions of a code: `sendCode` wraps them in one that ignores its argument.
 */
export const NO_INVITATION_MAIL: Record<UiLocale, MailText> = {
  en: {
    subject: 'Signing in to Velmaris',
    paragraphs: [
      'Somebody asked to sign in to Velmaris with this address, but it has no invitation and no active account.',
      'If that was you, try the address you were invited with, or ask for an invitation. If not, you can ignore this email.',
    ],
  },
  el: {
    subject: 'Σύνδεση στο Velmaris',
    paragraphs: [
      'Κάποιος ζήτησε να συνδεθεί στο Velmaris με αυτή τη διεύθυνση, όμως δεν υπάρχει για αυτήν ούτε πρόσκληση ούτε ενεργός λογαριασμός.',
      'Αν ήσουν εσύ, δοκίμασε τη διεύθυνση στην οποία ήρθε η πρόσκλησή σου ή ζήτα πρόσκληση. Αν όχι, αγνόησε αυτό το email.',
    ],
  },
};
