import { GOOGLE_ANDROID_CLIENT_ID } from '@/lib/config';

import type { GoogleSignIn } from './federatedSignIn';
import { localGoogle } from './localGoogle';
import { phoneGoogle } from './phoneGoogle';

export const google: GoogleSignIn = GOOGLE_ANDROID_CLIENT_ID ? phoneGoogle : localGoogle;
