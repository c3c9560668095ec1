import {
  GoogleSignin,
  isErrorWithCode,
  statusCodes,
} from '@react-native-google-signin/google-signin';

import { settings } from '@/settings';

import type { GoogleSignIn } from './types';

const { googleClientId: webClientId } = settings;
const isConfigured = webClientId !== '';

// Without the id this call would end the app at its start.
if (isConfigured) GoogleSignin.configure({ webClientId, offlineAccess: true });

function isCancelled(error: unknown): boolean {
  return isErrorWithCode(error) && error.code === statusCodes.SIGN_IN_CANCELLED;
}

export const googleSignIn: GoogleSignIn = {
  async signIn() {
    if (!isConfigured) throw new Error('This build has no Google Sign-In');
    // Google would hand over the last account again, also a deleted one, without asking.
    await GoogleSignin.signOut().catch(() => undefined);
    try {
      const { data } = await GoogleSignin.signIn();
      if (!data) return undefined;
      const { user, idToken } = data;
      if (!idToken) throw new Error('Google sent no identity token');
      return { id: user.id, name: user.name ?? '', email: user.email, idToken };
    } catch (error) {
      if (isCancelled(error)) return undefined;
      throw error;
    }
  },
  async signOut() {
    if (isConfigured) await GoogleSignin.signOut();
  },
};
