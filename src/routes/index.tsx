/*
 * A plain line of text with the app's name and its build version.
 */
import { Text } from 'react-native';
import { build } from '@/platform/app/build';

export default function Index() {
  return <Text>Velmaris {build.version}</Text>;
}
