/** The signed-in account, as the cloud service returns it. */
export interface User {
  id: string;
  name: string;
  email?: string;
}
