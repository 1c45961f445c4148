export { ShopStack as default } from '@/shell/navigation/ShopStack';
