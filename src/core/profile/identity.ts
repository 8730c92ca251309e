export type Identity = {
  /** Somebody is signed in and not anonymous. */
  hasAccount: () => boolean;
  /** The account signs in with e-mail and password. */
  getIsEmailUser: () => boolean;
  /** Anybody is signed in, anonymous or not. */
  isAuthenticated: () => boolean;
};

let identity: Identity = {
  hasAccount: () => false,
  getIsEmailUser: () => false,
  isAuthenticated: () => false,
};

/** The accounts hand down what they know, so that the data layer doesn't load their service. */
export function setIdentity(known: Identity) {
  identity = known;
}

export const getIdentity = () => identity;
