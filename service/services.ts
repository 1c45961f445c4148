import type { ShelfCatalog } from '@/lib/catalog/shelf/records';
import type { Db } from './db/database';
import type { FoodDatabase } from './outside/foodDatabase';
import type { SendMail } from './outside/mail';
import type { ChatModel, Transcriber } from './outside/model';
import type { Settings } from './settings';
import type { Products } from './shelf/products';

/** What the routes of every resource are made from. */
export interface Services {
  settings: Settings;
  db: Db;
  sendMail: SendMail;
  /** Each of these three is null when the settings provide none. */
  model: ChatModel | null;
  transcriber: Transcriber | null;
  foodDatabase: FoodDatabase | null;
  /** The origin of links in mails. It never comes from a request, whose Host header the sender chooses. */
  publicUrl: string;
  /** The products and prices, as they were when the service started. */
  shelf: ShelfCatalog;
  /** The same products, to be looked up. */
  products: Products;
}
