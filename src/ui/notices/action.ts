/** A button that a notice offers. */
export interface Action {
  label: string;
  onPress: () => void;
}
