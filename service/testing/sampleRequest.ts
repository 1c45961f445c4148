export interface SampleRequest {
  /** As it is registered: "PUT /api/photo". */
  route: string;
  access: 'anyone' | 'person' | 'admin';
  /** A well-formed query and body. The walk over all routes spoils each value in them in turn. */
  query?: Record<string, string>;
  body?: object;
}
