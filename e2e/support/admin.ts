import { randomUUID } from 'node:crypto';
import { expect, type Locator, type Page } from '@playwright/test';
import type { AdminSignIn, NewAdmin } from '@/lib/admin/accounts/wire';
import { type Client, clientAt } from '../../service/testing/client';
import { createPerson, newEmail, type PersonOptions } from './people';
import { type RunningService, SERVER_PASSWORD } from './service';
import { test as base } from './test';

/** Somebody with an admin account. Its `get` and `post` ask the service in their name. */
export interface Admin extends Client {
  name: string;
  email: string;
  password: string;
  /** Shows the console on that page, signed in. The app needs a person too: one is made from the options. */
  open(page: Page, person?: PersonOptions): Promise<void>;
}

interface AdminOptions {
  name?: string;
  /** A person with this address may see the statistics. */
  email?: string;
}

/** The way the owner would: with a one-time password, which the new admin then replaces. */
export async function createAdmin(service: RunningService, options: AdminOptions = {}): Promise<Admin> {
  const { name = 'Zoe', email = newEmail(name) } = options;
  const password = randomUUID();

  async function sessionFrom(client: Client, path: string, body: object): Promise<Client> {
    const reply = await client.post<AdminSignIn>(path, body);
    expect(reply).toMatchObject({ status: 200 });
    return clientAt(service.origin, reply.body.token);
  }

  const visitor = clientAt(service.origin);
  const owner = await sessionFrom(visitor, '/api/admin/login', { password: SERVER_PASSWORD });
  const added = await owner.post<NewAdmin>('/api/admin/admins', { action: 'create', name, email });
  const current = added.body.temporaryPassword;
  const newcomer = await sessionFrom(visitor, '/api/admin/login', { email, password: current });
  const admin = await sessionFrom(newcomer, '/api/admin/password', { current, next: password });

  async function open(page: Page, person?: PersonOptions): Promise<void> {
    // The page's own requests share its cookies.
    await expect(await page.request.post(`${service.origin}/api/admin/login`, { data: { email, password } })).toBeOK();
    await (await createPerson(service, { name: 'Operator', ...person })).open(page, '/admin');
  }

  return { ...admin, name, email, password, open };
}

/** In a window wide enough for the sidebar, or with the drawer open. */
export async function goToSection(page: Page, title: string): Promise<void> {
  await page.getByRole('navigation').getByRole('link', { name: title }).click();
  await expect(page.getByRole('heading', { name: title, exact: true }).first()).toBeVisible();
}

export function rowWith(page: Page, text: string): Locator {
  return page.getByRole('row').filter({ hasText: text });
}

export function dialogButton(page: Page, dialog: string, name: string): Locator {
  return page.getByRole('dialog', { name: dialog }).getByRole('button', { name, exact: true });
}

export const test = base.extend<{ admin: Admin }>({
  admin: async ({ service }, provide) => provide(await createAdmin(service)),
});
