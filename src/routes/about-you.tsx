export { AboutYouScreen as default } from '@/screens/progress/aboutYou/AboutYouScreen';
