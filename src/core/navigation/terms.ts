/** The documents that a person agrees to by signing up. */
export const Terms = { TermsOfService: 'TermsOfService', PrivacyPolicy: 'PrivacyPolicy' } as const;
export type Terms = (typeof Terms)[keyof typeof Terms];
