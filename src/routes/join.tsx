export { JoinScreen as default } from '@/screens/account/JoinScreen';
