/** How much of a product's name a shop's search can take and still find it: the brand, then its kind, or its name. */
export type WordRule = 'brand' | 'kind' | 'name';

interface ChainShop {
  /** The only place that a link to the chain may lead to. */
  origin: string;
  /** The search text follows this path. */
  search: string;
  rule: WordRule;
  /** The service can tell its product pages. */
  productPages?: true;
}

/** The chains' web shops, by chain id. The app's links and the service's redirects are both configured here. */
export const CHAIN_SHOPS: ReadonlyMap<string, ChainShop> = new Map<string, ChainShop>([
  ['sklavenitis', { origin: 'https://www.sklavenitis.gr', search: '/apotelesmata-anazitisis/?Query=', rule: 'name' }],
  ['kritikos', { origin: 'https://kritikos-sm.gr', search: '/search/?product=', rule: 'name' }],
  ['masoutis', { origin: 'https://www.masoutis.gr', search: '/categories/index/search?text=', rule: 'kind' }],
  ['market_in', { origin: 'https://www.market-in.gr', search: '/el-gr/ALL?Title=', rule: 'kind' }],
  ['bazaar', { origin: 'https://www.bazaar-online.gr', search: '/index.php?route=product/search&search=', rule: 'kind' }],
  ['galaxias', { origin: 'https://galaxias.shop', search: '/search?query=', rule: 'kind' }],
  ['ab_vasilopoulos', { origin: 'https://www.ab.gr', search: '/search?q=', rule: 'brand' }],
  ['mymarket', { origin: 'https://www.mymarket.gr', search: '/search?query=', rule: 'name', productPages: true }],
  ['halkiadakis', { origin: 'https://xalkiadakis.gr', search: '/search?sq=', rule: 'name', productPages: true }],
]);
