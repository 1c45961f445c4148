/*
 * Sends an admin's changes to a person's account, each as one named action through `adminAction`,
 * together with a message on what could not be done. Nothing here updates cached queries, so a
 * caller has to refresh or forget what it shows.
 */
import { adminAction } from '@/lib/cloud/admin';
import type { PersonFacts } from './wire';

export function adminCreatePerson(person: { name: string; email: string }): Promise<{ person: PersonFacts }> {
  return adminAction({ action: 'create', ...person }, 'Could not add the person');
}

export function adminSetEmail(personId: string, email: string): Promise<unknown> {
  return adminAction({ action: 'email', personId, email }, 'Could not change the email');
}

export function adminSetTrusted(personId: string, trusted: boolean): Promise<unknown> {
  return adminAction({ action: 'trust', personId, trusted }, 'Could not update person');
}

/**
 * Here the flag picks one of two action names, while `adminSetTrusted` sends its flag as a value.
 */
export function adminSetInactive(personId: string, inactive: boolean): Promise<unknown> {
  return adminAction({ action: inactive ? 'inactivate' : 'reactivate', personId }, 'Could not update person');
}

export function adminDeletePerson(personId: string): Promise<unknown> {
  return adminAction({ action: 'delete', personId }, 'Could not delete person');
}
