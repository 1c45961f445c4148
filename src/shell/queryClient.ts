import { QueryClient } from '@tanstack/react-query';

/**
 * The app's one query cache. Left alone, a browser's would pause while offline, where the diary still works,
 * and read everything again whenever the window gets the focus. The phone's does neither.
 */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: { networkMode: 'always', refetchOnWindowFocus: false },
    mutations: { networkMode: 'always' },
  },
});
