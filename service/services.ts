import type { ShelfCatalog } from '@/lib/catalog/shelf/records';
import type { Db } from './db/database';
import type { SendMail } from './outside/mail';
import type { Settings } from './settings';

/** What the routes of every resource are made from. */
export interface Services {
  settings: Settings;
  db: Db;
  sendMail: SendMail;
  /** The origin of links in mails. It never comes from a request, whose Host header the sender chooses. */
  publicUrl: string;
  /** The products and prices, as they were when the service started. */
  shelf: ShelfCatalog;
}
