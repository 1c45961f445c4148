import { Redirect } from 'expo-router';

export default function RecipeRoute() {
  return <Redirect href="/" />;
}
