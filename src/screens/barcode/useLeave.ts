import { type Href, router, useNavigation } from 'expo-router';

/** Replaces the screen at the end of slow work, unless the user has gone elsewhere meanwhile. */
export function useLeave(): (href: Href) => void {
  const navigation = useNavigation();
  return (href) => {
    if (navigation.isFocused()) router.replace(href);
  };
}
