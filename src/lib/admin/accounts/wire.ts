export const MIN_PASSWORD_LENGTH = 10;

/** Who is signed in to the console. */
export interface AdminUser {
  name: string;
  email?: string;
  /** Signed in with the server password, and not with an account. */
  owner: boolean;
  /** Still on a one-time password. */
  mustChange: boolean;
}

export interface AdminSignIn {
  token?: string;
  admin: AdminUser;
}

export interface SetupStatus {
  setupNeeded: boolean;
}

export interface SetupForm {
  ownerPassword: string;
  name: string;
  email: string;
  password: string;
}

export interface AdminAccount {
  id: string;
  name: string;
  email: string;
  disabled: boolean;
  mustChange: boolean;
  lastLoginAt: string | null;
}

export interface AdminList {
  /** The caller's own account; the owner has none. */
  me: string | null;
  admins: AdminAccount[];
}

export interface PasswordReset {
  temporaryPassword: string;
}

export interface NewAdmin extends PasswordReset {
  admin: AdminAccount;
}

export interface SignUpDomain {
  domain: string;
  people: number;
  invitesPerPerson: number;
}

export interface DomainList {
  domains: SignUpDomain[];
}
