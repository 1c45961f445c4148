export { DescribeFoodScreen as default } from '@/screens/analysis/describe/DescribeFoodScreen';
