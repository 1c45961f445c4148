export interface AddressBar {
  /** Whether people see, reload and pass on a screen's address, so that it should follow what the screen shows. */
  present: boolean;
}
