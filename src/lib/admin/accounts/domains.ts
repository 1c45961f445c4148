/*
 * Reads and changes the sign-up domains; a save and a removal also answer with a domain list,
 * which a caller can use in place of the one it holds.
 */
import { adminAction } from '../../cloud/admin';
import type { DomainList } from './wire';

export const DOMAINS_KEY = ['admin', 'domains'];

export function adminListDomains(): Promise<DomainList> {
  return adminAction({ action: 'domains' }, 'Could not load domains');
}

export function adminSaveDomain(domain: string, invitesPerPerson: number): Promise<DomainList> {
  return adminAction({ action: 'save-domain', domain, invitesPerPerson }, 'Could not save the domain');
}

export function adminRemoveDomain(domain: string): Promise<DomainList> {
  return adminAction({ action: 'remove-domain', domain }, 'Could not remove the domain');
}
