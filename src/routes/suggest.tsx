import { Redirect } from 'expo-router';
import { FEATURES } from '@/lib/config/features';
import { hrefOf } from '@/shell/navigation/path';

export default function SuggestRoute() {
  return <Redirect href={hrefOf(FEATURES.ideas ? '/ideas' : '/progress')} />;
}
