export interface GoogleAccount {
  id: string;
  name: string;
  email: string;
  /** Proves to our server whose account it is. */
  idToken: string;
}

export interface GoogleSignIn {
  /** Nothing when the user closes the dialog. */
  signIn(): Promise<GoogleAccount | undefined>;
  signOut(): Promise<void>;
}
