/** What `app.config.ts` fixes when the app is built. */
export interface BuildExtras {
  /** Replaces the built-in origin of the cloud service. */
  apiUrl?: string;
  /** Replaces the address of the meal reader, which is otherwise the cloud service's. */
  analyzeUrl?: string;
  /** A hash of the food tables and their preparation. Without it the prepared catalog is not cached. */
  catalogFingerprint?: string;
  /** When this build was made, as an ISO instant. */
  releaseDate?: string;
  /** Offers meal ideas and recipes. */
  ideas?: boolean;
}

export interface Build extends BuildExtras {
  platform: 'android' | 'web';
  development: boolean;
  version?: string;
}
