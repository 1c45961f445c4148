export { HouseholdScreen as default } from '@/screens/shop/household/HouseholdScreen';
