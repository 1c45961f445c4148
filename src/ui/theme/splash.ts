/** The native splash screen, and so also the view that stands in for it while the app starts. */
export const SPLASH = { backgroundColor: '#F3EDE3', imageWidth: 200 } as const;
