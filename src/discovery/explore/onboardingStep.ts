/** Which hint is next, whatever the device's store holds. */
export function onboardingStep(stored: unknown): number {
  return typeof stored === 'number' && stored > 0 ? Math.floor(stored) : 0;
}
