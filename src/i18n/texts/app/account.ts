import { counted, plural } from '../../grammar';

const en = {
  account: 'Account',

  signedInAs: (name: string) => `Signed in as ${name}`,
  signOutUnsentBody: (count: number) =>
    plural(
      count,
      '1 meal exists only on this device. Signing out now deletes it.',
      `${count} meals exist only on this device. Signing out now deletes them.`,
    ),
  signOutAnyway: 'Sign out anyway',

  myInvitesLeft: (left: number, allowed: number) =>
    left > 0
      ? `You can invite ${left} more ${plural(left, 'person', 'people')} (of ${allowed}).`
      : plural(allowed, 'You have used your invitation.', `You have used all ${allowed} of your invitations.`),
};

const el: typeof en = {
  account: 'Λογαριασμός',

  signedInAs: (name) => `Συνδεδεμένος ως ${name}`,
  signOutUnsentBody: (count) =>
    plural(
      count,
      '1 γεύμα υπάρχει μόνο σε αυτή τη συσκευή. Αν αποσυνδεθείς τώρα, θα διαγραφεί.',
      `${count} γεύματα υπάρχουν μόνο σε αυτή τη συσκευή. Αν αποσυνδεθείς τώρα, θα διαγραφούν.`,
    ),
  signOutAnyway: 'Αποσύνδεση παρ’ όλα αυτά',

  myInvitesLeft: (left, allowed) =>
    left > 0
      ? `Μπορείς να προσκαλέσεις ακόμη ${counted(left, 'άτομο', 'άτομα')} (από ${allowed}).`
      : plural(
          allowed,
          'Έχεις χρησιμοποιήσει την πρόσκλησή σου.',
          `Έχεις χρησιμοποιήσει και τις ${allowed} προσκλήσεις σου.`,
        ),
};

/** The account screen and its invitations. */
export const account = { en, el };
