import { account } from './app/account';
import { common } from './app/common';
import { shell } from './app/shell';
import { signIn } from './app/signIn';

/**
 * The texts of the start, the tab bar and the sign-in screen. A release of the web app begins with these alone
 * (see metro.config.js), and gets the others before it runs any other screen.
 */
export const FAMILIES = [account, common, shell, signIn];
