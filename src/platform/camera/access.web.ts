import type { UseCameraAccess } from './access.port';

/** A browser asks as a camera starts, so there a refusal is a stage of the camera's view. */
export const useCameraAccess: UseCameraAccess = () => ({ status: 'granted', ask() {}, openSettings() {} });
