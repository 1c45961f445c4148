import type { SetUpPage } from './page.port';

export const setUpPage: SetUpPage = () => {};
