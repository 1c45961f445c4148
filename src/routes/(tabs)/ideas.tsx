/*
 * Opens the list of ideas while that feature is on, and otherwise sends the visitor to the start
 * page.
 */
import { Redirect } from 'expo-router';
import { FEATURES } from '@/lib/config/features';
import { IdeasScreen } from '@/screens/ideas/list/IdeasScreen';

export default function IdeasRoute() {
  return FEATURES.ideas ? <IdeasScreen /> : <Redirect href="/" />;
}
