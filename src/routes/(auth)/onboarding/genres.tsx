export { OnboardingGenresPage as default } from '@/shell/onboarding/OnboardingGenresPage';
