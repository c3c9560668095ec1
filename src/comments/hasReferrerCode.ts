/** Whether a text holds what may be a referral code, also one that is spread over spaces or lines. */
export function hasReferrerCode(text: string): boolean {
  const chunks = text.replace(/\s/g, '').match(/[A-Z0-9]{8}/g) ?? [];
  return chunks.some((chunk) => /[A-Z]/.test(chunk) && /[0-9]/.test(chunk));
}
