import { nativeApplicationVersion } from 'expo-application';
import Constants from 'expo-constants';
import { getLocales } from 'expo-localization';

let separator: string | undefined;

/**
 * Formats a whole number with the device's separator. That is cached, since
 * browsers take long to determine it.
 */
export function formatNumber(n: number): string {
  separator ??= getLocales()[0]?.digitGroupingSeparator ?? ',';
  return String(n).replace(/\B(?=(\d{3})+$)/g, separator);
}

/** Adding the epsilon rounds 1.005 up, although its binary value is slightly smaller. */
export const roundToDecimal = (x: number, places = 2): number => {
  const scaled = x * 10 ** places;
  return Math.round(scaled + scaled * Number.EPSILON) / 10 ** places;
};

/** Makes cache keys; not a cryptographic hash. */
export const hashCode = (text: string): number => {
  let hash = 0;
  for (let index = 0; index < text.length; index++) {
    hash = (Math.imul(31, hash) + text.charCodeAt(index)) | 0;
  }
  return hash;
};

/** At least six characters on one line, with a digit, a small and a capital letter among them. */
export const validatePassword = (password: string): boolean =>
  /^(?=.*[0-9])(?=.*[a-z])(?=.*[A-Z]).{6,}$/m.test(password);

export const capitalise = <Text extends string | undefined>(text: Text): Text =>
  (text && text.charAt(0).toUpperCase() + text.slice(1)) as Text;

export const toStringMap = (record: object): Record<string, string> =>
  Object.fromEntries(
    Object.entries(record).map(([name, value]: [string, unknown]) => [name, String(value ?? '')]),
  );

interface Claims {
  user_id?: string;
  /** Seconds since the epoch. */ exp?: number;
}

/** The claims of a JSON Web Token, whose signature is not checked. */
export function tokenClaims(token: string): Claims {
  const [, payload = ''] = token.split('.');
  return JSON.parse(atob(payload.replace(/-/g, '+').replace(/_/g, '/')));
}

/** The version as shown in the stores. Browsers use the version from the build. */
export const appVersion = (): string =>
  nativeApplicationVersion ?? Constants.expoConfig?.version ?? '';
