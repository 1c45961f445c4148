/*
 * Opens a recipe only while ideas are on. A link to one otherwise ends at the start page.
 */
import { Redirect } from 'expo-router';
import { FEATURES } from '@/lib/config/features';
import { RecipeScreen } from '@/screens/ideas/recipe/RecipeScreen';

export default function RecipeRoute() {
  return FEATURES.ideas ? <RecipeScreen /> : <Redirect href="/" />;
}
