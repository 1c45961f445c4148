/*
 * Draws nothing itself: it redirects to the ideas, or to progress while they are off.
 */
import { Redirect } from 'expo-router';
import { FEATURES } from '@/lib/config/features';

export default function SuggestRoute() {
  return <Redirect href={FEATURES.ideas ? '/ideas' : '/progress'} />;
}
