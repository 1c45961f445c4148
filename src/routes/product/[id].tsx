export { ProductScreen as default } from '@/screens/shop/product/ProductScreen';
