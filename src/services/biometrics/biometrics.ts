/** Asks the device whether its owner holds it: by face, fingerprint or the code of the lock screen. */
export interface Biometrics {
  authenticate(): Promise<{ success: boolean }>;
}
