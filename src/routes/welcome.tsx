export { WelcomeScreen as default } from '@/screens/account/WelcomeScreen';
