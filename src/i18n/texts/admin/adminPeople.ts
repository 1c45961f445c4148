import { counted } from '../../grammar';

const en = {
  admStatuses: { all: 'All', active: 'Active', inactive: 'Deactivated', trusted: 'Trusted' },
  admTrusted: 'Trusted',
  adminInactive: 'Inactive — cannot sign in',
  admDeletedPerson: 'Deleted person',

  admAddWays: { invite: 'Invite by email', add: 'Add directly' },
  admInvitesOpenCount: (count: number) => `${counted(count, 'invitation', 'invitations')} not accepted yet`,
};

const el: typeof en = {
  admStatuses: { all: 'Όλοι', active: 'Ενεργοί', inactive: 'Απενεργοποιημένοι', trusted: 'Έμπιστοι' },
  admTrusted: 'Έμπιστος',
  adminInactive: 'Ανενεργό — δεν μπορεί να συνδεθεί',
  admDeletedPerson: 'Διαγραμμένο άτομο',

  admAddWays: { invite: 'Πρόσκληση με email', add: 'Απευθείας προσθήκη' },
  admInvitesOpenCount: (count) =>
    `${counted(count, 'πρόσκληση δεν έχει γίνει δεκτή', 'προσκλήσεις δεν έχουν γίνει δεκτές')} ακόμα`,
};

/** People, invitations and domains. */
export const adminPeople = { en, el };
