import { create } from 'zustand';

/** An account was just deleted. Its screen goes with it, so the sign-in screen says so until somebody signs in. */
export const useDeletedNotice = create(() => false);
