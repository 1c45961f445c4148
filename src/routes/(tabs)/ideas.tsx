import { Redirect } from 'expo-router';

export default function IdeasRoute() {
  return <Redirect href="/" />;
}
