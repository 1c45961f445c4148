/** Fire and forget: a device that cannot vibrate stays silent. */
export type Feedback = () => void;
