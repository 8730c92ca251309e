/** Where Apple's answer comes back to the app on Android. It is for nobody else's eyes. */
export const APPLE_RETURN_URL = 'twained://apple-sign-in';
