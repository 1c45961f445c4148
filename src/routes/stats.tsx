export { StatsScreen as default } from '@/screens/admin/StatsScreen';
