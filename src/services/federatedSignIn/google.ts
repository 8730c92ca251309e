import { GoogleSignin, statusCodes } from '@react-native-google-signin/google-signin';

import { buildSettings, ios } from '@/lib/config';

import type { GoogleSignIn } from './googleSignIn';
import { localGoogle } from './localGoogle';

const phoneGoogle: GoogleSignIn = {
  isSupported: () => true,
  async signIn() {
    await GoogleSignin.hasPlayServices();
    const { type, data } = await GoogleSignin.signIn();
    if (type !== 'success')
      throw Object.assign(new Error('Cancelled'), { code: statusCodes.SIGN_IN_CANCELLED });
    if (!data.idToken) throw new Error('Could not get ID token from Google');
    return { provider: 'google', idToken: data.idToken };
  },
  signOut: async () => void (await GoogleSignin.signOut()),
  isCancelled: code => code === statusCodes.SIGN_IN_CANCELLED,
};

const clientId = ios()
  ? buildSettings.GOOGLE_IOS_CLIENT_ID
  : buildSettings.GOOGLE_ANDROID_CLIENT_ID;

// Without an id, iOS would report an error at every start.
if (clientId)
  GoogleSignin.configure({
    webClientId: buildSettings.GOOGLE_ANDROID_CLIENT_ID,
    iosClientId: buildSettings.GOOGLE_IOS_CLIENT_ID,
  });

export const google: GoogleSignIn = clientId ? phoneGoogle : localGoogle;
