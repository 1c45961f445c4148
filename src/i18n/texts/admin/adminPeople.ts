/*
 * Holds the English and Greek wording for listing, adding, inviting and removing people, as two
 * objects of the same shape. Fixed wording is a plain string, while wording that carries a name,
 * an address, a day or a count is a function that builds the sentence when called. The English
 * object sets the shape and the Greek one is typed from it, so both offer the same keys and take
 * the same arguments. Counts go through the shared grammar helpers, because the words around a
 * number change with it.
 */
import { counted, countedText } from '../../grammar';

const en = {
  admSearchPeople: 'Search by name or email',
  admStatuses: { all: 'All', active: 'Active', inactive: 'Deactivated', trusted: 'Trusted' },
  admTrusted: 'Trusted',
  adminInactive: 'Inactive — cannot sign in',
  admDeletedPerson: 'Deleted person',
  admNever: 'Never',
  adminNoPeople: 'No one yet. Add a person with their email.',
  admColName: 'Name',
  admColLastSeen: 'Last seen',
  admColCreated: 'Joined',
  admColActiveDays: 'Active days',
  admColCalls: 'Calls',
  admColCost: 'Cost',

  admAdd: 'Add',
  admAddPerson: 'Add a person',
  admAddWays: { invite: 'Invite by email', add: 'Add directly' },
  adminEmail: 'Email — they sign in with it',
  adminCreate: 'Create person',
  // The name opens the sentence and goes in exactly as passed, so an empty one would leave the
  // text starting with a space.
  adminAdded: (name: string) => `${name} is added. They sign in with their email: a code comes to it each time.`,

  admInviteHint: 'They get an email with a link to make their own account. The link works once, for 14 days.',
  admInviteEmail: 'Their email',
  admInviteLang: 'Email in',
  admInviteSend: 'Send invitation',
  admInviteSent: (email: string) => `Invitation sent to ${email}.`,
  // Needs the raw number, because counted chooses between the two forms by it. The tail suits both
  // forms in English, so it stays outside the call: 3 gives "3 invitations not accepted yet".
  admInvitesOpenCount: (count: number) => `${counted(count, 'invitation', 'invitations')} not accepted yet`,
  admInviteExpired: 'Expired',
  admInviteResend: 'Send again',
  admInviteWithdraw: 'Withdraw',
  admInviteWithdrawBody: (email: string) => `The link sent to ${email} stops working.`,

  admAllPeople: 'All people',
  admCreated: (day: string) => `Joined ${day}`,
  // The count arrives here as text, so the caller can format it first. That is why this goes
  // through countedText, while admInvitesOpenCount hands a number to counted.
  admCallsMade: (count: string) => countedText(count, 'call', 'calls'),
  admAccess: 'Access',
  adminNoEmail: 'No valid email — they cannot sign in until you add one.',
  adminChangeEmail: 'Change email',
  adminSaveEmail: 'Save email',
  admTrustedHint:
    'A label or barcode this person sends for a product nobody has yet applies for everyone at once. A change to what the catalog already has still waits for you.',
  adminInactivate: 'Inactivate',
  adminReactivate: 'Reactivate',
  // The brackets list what is lost along with the person. If deletion comes to cover more or less
  // than this, the sentence has to change in both languages.
  adminDeleteBody: (name: string) =>
    `Remove ${name} and their cloud diary (meals, settings, plate photos)? They will not be able to sign in again. Inactivate if you only want to block sign-in.`,

  admChartOpens: 'App opens per day',
  admLinksMade: 'Barcode links made',
  admRecent: 'Latest Gemini calls',
  admPhotos: 'Photos',
  admNoPhotos: 'No photos uploaded yet.',
  admPhotoLabel: 'Label',
};

/**
 * Typing this as typeof en makes a missing, misspelled or extra key a compile error, inside nested
 * groups too. The values are only checked as strings, so a text left in English would still
 * compile.
 */
const el: typeof en = {
  admSearchPeople: 'Αναζήτηση με όνομα ή email',
  admStatuses: { all: 'Όλοι', active: 'Ενεργοί', inactive: 'Απενεργοποιημένοι', trusted: 'Έμπιστοι' },
  admTrusted: 'Έμπιστος',
  adminInactive: 'Ανενεργό — δεν μπορεί να συνδεθεί',
  admDeletedPerson: 'Διαγραμμένο άτομο',
  admNever: 'Ποτέ',
  adminNoPeople: 'Κανείς ακόμη. Πρόσθεσε ένα άτομο με το email του.',
  admColName: 'Όνομα',
  admColLastSeen: 'Τελευταία φορά',
  admColCreated: 'Εγγραφή',
  admColActiveDays: 'Ενεργές μέρες',
  admColCalls: 'Κλήσεις',
  admColCost: 'Κόστος',

  admAdd: 'Προσθήκη',
  admAddPerson: 'Προσθήκη ατόμου',
  admAddWays: { invite: 'Πρόσκληση με email', add: 'Απευθείας προσθήκη' },
  adminEmail: 'Email — με αυτό συνδέεται',
  adminCreate: 'Δημιουργία',
  // The parameter takes its type from the English function, so it needs no annotation. Greek
  // articles and possessives follow gender, which a name alone does not give, hence the double
  // forms "Ο/Η" and "του/της".
  adminAdded: (name) => `Ο/Η ${name} προστέθηκε. Συνδέεται με το email του/της: κάθε φορά έρχεται εκεί ένας κωδικός.`,

  admInviteHint:
    'Θα λάβει email με έναν σύνδεσμο για να φτιάξει λογαριασμό μόνος/η του/της. Ο σύνδεσμος ισχύει μία φορά, για 14 μέρες.',
  admInviteEmail: 'Το email του/της',
  admInviteLang: 'Γλώσσα του email',
  admInviteSend: 'Αποστολή',
  admInviteSent: (email) => `Η πρόσκληση στάλθηκε στο ${email}.`,
  // The Greek verb phrase changes with the number as well as the noun, so each form carries the
  // whole clause and only "ακόμη" is shared. A count of 1 takes "πρόσκληση δεν έχει γίνει δεκτή".
  admInvitesOpenCount: (count) =>
    `${counted(count, 'πρόσκληση δεν έχει γίνει δεκτή', 'προσκλήσεις δεν έχουν γίνει δεκτές')} ακόμη`,
  admInviteExpired: 'Έληξε',
  admInviteResend: 'Αποστολή ξανά',
  admInviteWithdraw: 'Ανάκληση',
  admInviteWithdrawBody: (email) => `Ο σύνδεσμος που στάλθηκε στο ${email} παύει να ισχύει.`,

  admAllPeople: 'Όλα τα άτομα',
  // A noun with a colon fits any person, since it needs neither an article nor a gendered ending.
  admCreated: (day) => `Εγγραφή: ${day}`,
  admCallsMade: (count) => countedText(count, 'κλήση', 'κλήσεις'),
  admAccess: 'Πρόσβαση',
  adminNoEmail: 'Χωρίς έγκυρο email — δεν μπορεί να συνδεθεί μέχρι να προσθέσεις ένα.',
  adminChangeEmail: 'Αλλαγή email',
  adminSaveEmail: 'Αποθήκευση',
  admTrustedHint:
    'Ετικέτα ή barcode που στέλνει αυτό το άτομο για προϊόν που δεν υπάρχει ακόμη ισχύει αμέσως για όλους. Οι αλλαγές σε ό,τι έχει ήδη ο κατάλογος περιμένουν και πάλι εσένα.',
  adminInactivate: 'Απενεργοποίηση',
  adminReactivate: 'Επανενεργοποίηση',
  // The neuter "άτομο" carries the grammar of the sentence, so the quoted name can stay unchanged
  // whatever its gender or case.
  adminDeleteBody: (name) =>
    `Να διαγραφεί το άτομο «${name}» μαζί με το ημερολόγιό του στο cloud (γεύματα, ρυθμίσεις, φωτογραφίες πιάτων); Δεν θα μπορεί να συνδεθεί ξανά. Αν θέλεις μόνο να εμποδίσεις τη σύνδεση, απενεργοποίησέ το.`,

  admChartOpens: 'Ανοίγματα της εφαρμογής ανά μέρα',
  admLinksMade: 'Συνδέσεις barcode που έκανε',
  admRecent: 'Τελευταίες κλήσεις Gemini',
  admPhotos: 'Φωτογραφίες',
  admNoPhotos: 'Δεν έχει ανεβάσει φωτογραφίες ακόμη.',
  admPhotoLabel: 'Ετικέτα',
};

/** People and their invitations. */
export const adminPeople = { en, el };
