export { OnboardingTagsPage as default } from '@/shell/onboarding/OnboardingTagsPage';
