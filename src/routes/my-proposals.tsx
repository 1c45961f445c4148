export { MyProposalsScreen as default } from '@/screens/barcode/proposals/MyProposalsScreen';
