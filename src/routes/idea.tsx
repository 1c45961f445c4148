export { IdeaScreen as default } from '@/screens/ideas/idea/IdeaScreen';
