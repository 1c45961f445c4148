export { PackScreen as default } from '@/screens/barcode/pack/PackScreen';
