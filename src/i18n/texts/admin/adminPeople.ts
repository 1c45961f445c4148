const en = {};

const el: typeof en = {};

/** People, invitations and domains. */
export const adminPeople = { en, el };
