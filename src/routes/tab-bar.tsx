export { TabBarScreen as default } from '@/screens/account/TabBarScreen';
