export { BasketScreen as default } from '@/screens/shop/basket/BasketScreen';
