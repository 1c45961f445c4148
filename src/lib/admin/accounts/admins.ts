/*
 * Lists and changes the console's admins at one address, where the `action` in the body tells the
 * changes apart and the list is asked for without a body.
 */
import { adminRequest } from '../../cloud/admin';
import type { AdminList, NewAdmin, PasswordReset } from './wire';

const PATH = '/api/admin/admins';

/**
 * The functions here leave the query cache alone, so after a change the caller has to refresh what
 * is held under this key.
 */
export const ADMINS_KEY = ['admin', 'admins'];

export function listAdmins(): Promise<AdminList> {
  return adminRequest(PATH, 'Could not load admins');
}

export function addAdmin(name: string, email: string): Promise<NewAdmin> {
  return adminRequest(PATH, 'Could not add the admin', { action: 'create', name, email });
}

export function resetAdminPassword(id: string): Promise<PasswordReset> {
  return adminRequest(PATH, 'Could not reset the password', { action: 'reset', id });
}

/**
 * `disabled` is the state that is wanted, not a toggle.
 */
export function setAdminDisabled(id: string, disabled: boolean): Promise<unknown> {
  return adminRequest(PATH, 'Could not update the admin', { action: disabled ? 'disable' : 'enable', id });
}

export function removeAdmin(id: string): Promise<unknown> {
  return adminRequest(PATH, 'Could not remove the admin', { action: 'delete', id });
}
