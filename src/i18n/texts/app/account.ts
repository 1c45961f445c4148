/*
 * Holds the English and Greek wording for syncing, exporting and deleting an account's data, for
 * signing in and out, and for inviting others. The warnings about data held only on this device
 * are built from short sentences: onlyOnDevice names what is at stake, and functions taking a flag
 * called one go on to say what happens to it. That flag has to agree with the subject already
 * named, or the pronoun or verb will not fit. Invitation errors are grouped under short codes, so
 * a code picks its text directly.
 */
import { counted, plural } from '../../grammar';

const en = {
  account: 'Account',
  accountTitle: 'Account',
  accountRowHint: 'Sync, export, sign out',
  deviceOnly: 'This device only — not signed in.',
  // The moment arrives as finished text, so any wording such as a day or a clock time is the
  // caller's choice.
  lastSync: (when: string) => `Last sync ${when}`,
  neverSynced: 'Not synced yet',
  accountRename: 'Change name',
  accountExport: 'Export my data',
  exporting: 'Exporting…',
  accountDelete: 'Delete my data',
  accountDeleteBody:
    'This removes the cloud copy of your meals, settings, and plate photos, then signs you out. This device’s local diary is cleared too. You can sign in again with your email unless the owner removes you.',
  accountDeleted: 'Cloud data deleted.',
  accountActionFailed: 'That did not work. Check your connection and try again.',

  signedInAs: (name: string) => `Signed in as ${name}`,
  signOut: 'Sign out',
  signOutUnsentTitle: 'Sign out now?',
  // Names what exists only on this device. With neither meals nor settings to report it still
  // returns the meal sentence, so a caller should have something unsent before using it.
  onlyOnDevice: (meals: number, settings: boolean) => {
    const mealPart = counted(meals, 'meal', 'meals');
    // Meals alone are the subject here, so the verb has to follow their number: "exists" for one,
    // "exist" for more.
    if (!settings) return `${mealPart} ${plural(meals, 'exists', 'exist')} only on this device.`;
    // The subject now includes "changes", so the verb is plural whatever the meal count. With 2
    // meals the sentence opens "2 meals and your latest changes"; with none it opens "Your latest
    // changes", which is why the capital letter is chosen together with the meal part.
    return `${meals > 0 ? `${mealPart} and your` : 'Your'} latest changes to weigh-ins, goals, baskets or settings exist only on this device.`;
  },
  // The pronoun points back to something named before it, so this sentence cannot stand alone.
  // Pass true only when that is a single thing, such as one meal with no changed settings.
  signOutDeletes: (one: boolean) => `Signing out now deletes ${one ? 'it' : 'them'}.`,
  signOutAnyway: 'Sign out anyway',
  signInUnsentTitle: 'Sign in to another account?',
  signInDeletes: (one: boolean) => `To keep ${one ? 'it' : 'them'}, sign in with the previous email first.`,
  signInAnyway: 'Delete and sign in',
  startAnewTitle: 'Keep this diary?',
  // Unlike its neighbours, this one opens with the pronoun, so the verb and the capital letter are
  // switched along with it.
  startAnewOrigin: (one: boolean) => `${one ? 'It is' : 'They are'} from an earlier account with the same email.`,
  startAnewKeep: 'Keep and sign in',
  exportUnsentTitle: 'Export now?',
  exportOmits: (one: boolean) => `The export leaves ${one ? 'it' : 'them'} out.`,
  exportAnyway: 'Export anyway',
  changesNotStored: 'Your latest changes could not be saved on this device. Its storage may be full.',

  myInvitesTitle: 'Invite people',
  // Any places left lead to the first sentence: 2 left of 5 gives "You can invite 2 more people
  // (of 5)." Zero or less leads to the second, where the wording depends on the total allowed, so
  // that someone with a single invitation is not told about "all 1" of them. English puts "more"
  // between the number and the noun, so only the noun goes through plural.
  myInvitesLeft: (left: number, allowed: number) =>
    left > 0
      ? `You can invite ${left} more ${plural(left, 'person', 'people')} (of ${allowed}).`
      : plural(allowed, 'You have used your invitation.', `You have used all ${allowed} of your invitations.`),
  myInvitesHint:
    'They get an email with a link to make their own account. The link works once, for 14 days; withdrawing it frees the place.',
  myInviteEmail: 'Their email',
  myInviteSend: 'Send invitation',
  myInviteSent: (email: string) => `Invitation sent to ${email}.`,
  // The date is inserted as text, so it has to be formatted for the language before the call.
  myInviteSentOn: (date: string) => `Sent ${date}`,
  myInviteJoined: 'Joined',
  myInviteClosed: 'Someone who has since left',
  myInviteResend: 'Send again',
  myInviteWithdraw: 'Withdraw',
  myInviteErrors: {
    invalid: 'Enter a valid email.',
    none: 'Your account cannot invite people.',
    taken: 'Someone has that email already.',
    open: 'They can sign up with that email themselves — no invitation needed.',
    limit: 'You have no invitations left. Withdraw one not accepted yet to free a place.',
    busy: 'An invitation went to that email a moment ago. Try again later.',
    offline: 'You are offline. Try again when you are connected.',
    failed: 'The invitation could not be sent. Try again.',
  },
};

/**
 * The invitation error codes are part of the checked shape, so a new code needs a text in both
 * languages before this compiles.
 */
const el: typeof en = {
  account: 'Λογαριασμός',
  accountTitle: 'Λογαριασμός',
  accountRowHint: 'Συγχρονισμός, εξαγωγή, αποσύνδεση',
  deviceOnly: 'Μόνο σε αυτή τη συσκευή — δεν έχεις συνδεθεί.',
  lastSync: (when) => `Τελευταίος συγχρονισμός: ${when}`,
  neverSynced: 'Δεν έχει συγχρονιστεί ακόμη',
  accountRename: 'Αλλαγή ονόματος',
  accountExport: 'Εξαγωγή των δεδομένων μου',
  exporting: 'Εξαγωγή…',
  accountDelete: 'Διαγραφή των δεδομένων μου',
  accountDeleteBody:
    'Τα γεύματα, οι ρυθμίσεις και οι φωτογραφίες των πιάτων σου σβήνονται από το cloud και μετά αποσυνδέεσαι. Αδειάζει και το ημερολόγιο αυτής της συσκευής. Μπορείς να συνδεθείς ξανά με το email σου, εκτός αν σε αφαιρέσει ο διαχειριστής.',
  accountDeleted: 'Τα δεδομένα στο cloud διαγράφηκαν.',
  accountActionFailed: 'Δεν έγινε. Έλεγξε τη σύνδεσή σου και δοκίμασε ξανά.',

  signedInAs: (name) => `Συνδεδεμένος ως ${name}`,
  signOut: 'Αποσύνδεση',
  signOutUnsentTitle: 'Αποσύνδεση τώρα;',
  // Makes the same choice as the English version, with the meal count and its noun built first
  // because both sentences may use them.
  onlyOnDevice: (meals, settings) => {
    const mealPart = counted(meals, 'γεύμα', 'γεύματα');
    if (!settings) return `${mealPart} ${plural(meals, 'υπάρχει', 'υπάρχουν')} μόνο σε αυτή τη συσκευή.`;
    // The article "οι" belongs to the changes, so it is written in lower case after the meals and
    // with a capital when it opens the sentence.
    return `${meals > 0 ? `${mealPart} και οι` : 'Οι'} τελευταίες σου αλλαγές σε ζυγίσματα, στόχους, καλάθια ή ρυθμίσεις υπάρχουν μόνο σε αυτή τη συσκευή.`;
  },
  // Greek leaves out the pronoun and shows number in the verb, so the flag switches the verb
  // ending where English switches "it" and "them".
  signOutDeletes: (one) => `Αν αποσυνδεθείς τώρα, θα ${one ? 'διαγραφεί' : 'διαγραφούν'}.`,
  signOutAnyway: 'Αποσύνδεση παρ’ όλα αυτά',
  signInUnsentTitle: 'Σύνδεση σε άλλο λογαριασμό;',
  // The sentence is built around not losing the data, so the flag again picks the verb: "χαθεί"
  // for one thing, "χαθούν" for several.
  signInDeletes: (one) => `Για να μη ${one ? 'χαθεί' : 'χαθούν'}, συνδέσου πρώτα με το προηγούμενο email.`,
  signInAnyway: 'Διαγραφή και σύνδεση',
  startAnewTitle: 'Θα κρατήσεις το ημερολόγιο;',
  startAnewOrigin: (one) => `${one ? 'Προέρχεται' : 'Προέρχονται'} από παλιότερο λογαριασμό με το ίδιο email.`,
  startAnewKeep: 'Διατήρηση και σύνδεση',
  exportUnsentTitle: 'Εξαγωγή τώρα;',
  exportOmits: (one) => `Θα ${one ? 'λείπει' : 'λείπουν'} από την εξαγωγή.`,
  exportAnyway: 'Εξαγωγή παρ’ όλα αυτά',
  changesNotStored: 'Οι τελευταίες σου αλλαγές δεν αποθηκεύτηκαν σε αυτή τη συσκευή. Ίσως γέμισε ο χώρος της.',

  myInvitesTitle: 'Προσκάλεσε άτομα',
  // "Ακόμη" comes before the number in Greek, so the number and noun stay together and can go
  // through counted in one piece. When no places are left, the total allowed picks the wording, as
  // in English.
  myInvitesLeft: (left, allowed) =>
    left > 0
      ? `Μπορείς να προσκαλέσεις ακόμη ${counted(left, 'άτομο', 'άτομα')} (από ${allowed}).`
      : plural(
          allowed,
          'Έχεις χρησιμοποιήσει την πρόσκλησή σου.',
          `Έχεις χρησιμοποιήσει και τις ${allowed} προσκλήσεις σου.`,
        ),
  myInvitesHint:
    'Θα λάβει email με έναν σύνδεσμο για να φτιάξει λογαριασμό μόνος/η του/της. Ο σύνδεσμος ισχύει μία φορά, για 14 μέρες· αν τον ανακαλέσεις, η θέση ελευθερώνεται.',
  myInviteEmail: 'Το email του/της',
  myInviteSend: 'Στείλε πρόσκληση',
  myInviteSent: (email) => `Η πρόσκληση στάλθηκε στο ${email}.`,
  myInviteSentOn: (date) => `Στάλθηκε: ${date}`,
  myInviteJoined: 'Έφτιαξε λογαριασμό',
  myInviteClosed: 'Άτομο που έχει πια αποχωρήσει',
  myInviteResend: 'Στείλε ξανά',
  myInviteWithdraw: 'Ανάκληση',
  myInviteErrors: {
    invalid: 'Γράψε ένα έγκυρο email.',
    none: 'Ο λογαριασμός σου δεν μπορεί να στέλνει προσκλήσεις.',
    taken: 'Αυτό το email χρησιμοποιείται ήδη.',
    open: 'Με αυτό το email μπορεί να γραφτεί μόνος/η του/της — δεν χρειάζεται πρόσκληση.',
    limit: 'Δεν έχεις άλλες προσκλήσεις. Ανακάλεσε μία που δεν έχει γίνει δεκτή για να ελευθερωθεί μια θέση.',
    busy: 'Σε αυτό το email στάλθηκε πρόσκληση πριν από λίγο. Δοκίμασε ξανά αργότερα.',
    offline: 'Δεν υπάρχει σύνδεση. Δοκίμασε ξανά όταν συνδεθείς.',
    failed: 'Η πρόσκληση δεν στάλθηκε. Δοκίμασε ξανά.',
  },
};

/** The account screen and its invitations. */
export const account = { en, el };
