/*
 * Both calls do nothing, so shared code can make them on either platform.
 */
import type { DescribePage, SetUpPage } from './page.port';

export const setUpPage: SetUpPage = () => {};

export const describePage: DescribePage = () => {};
