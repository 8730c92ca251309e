import { prepare } from '../prepare';

/** Phones expect the app to be registered as soon as its scripts have run. */
export function begin(register: () => void) {
  prepare();
  register();
}
