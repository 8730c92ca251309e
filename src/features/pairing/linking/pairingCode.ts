/** Three letters or digits, a dash, three letters or digits. */
export const CODE_LENGTH = 7;
export const CODE_MASK = '[___]{-}[___]';

const normalised = (code = '') => code.trim().toUpperCase();

/** The service takes codes in small letters too. */
export const isSameCode = (one?: string, other?: string) =>
  normalised(one) !== '' && normalised(one) === normalised(other);
