/** Browsers offer the other accounts only on the login page. */
export const ProviderButtons = () => null;
