/*
 * The same screen as `product/[id]`, but with `shop` set.
 */
import { ProductScreen } from '@/screens/shop/product/ProductScreen';

export default function ShelfProductRoute() {
  return <ProductScreen shop />;
}
