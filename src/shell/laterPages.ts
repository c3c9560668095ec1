/*
 * Everything that the sign-in screen does without. It is one file of the web build, loaded by
 * `later`; what stands in no chain of imports from the sign-in screen stays out of its way.
 */
export { ChatRoomEnteringPage } from '@/chat/entering/ChatRoomEnteringPage';
export { ChatRoomPage } from '@/chat/room/ChatRoomPage';
export { ChatPage } from '@/chat/tab/ChatPage';
export { ExplorePage } from '@/discovery/explore/ExplorePage';
export { MorePage } from '@/profiles/more/MorePage';
export { MoreTab } from '@/profiles/more/MoreTab';
export { SettingPage } from '@/profiles/settings/SettingPage';

export { SignedInLayout } from './main/SignedInLayout';
export { OnboardingGenresPage } from './onboarding/OnboardingGenresPage';
export { OnboardingTagsPage } from './onboarding/OnboardingTagsPage';
export { LoginSheet } from './signIn/LoginSheet';
export { Index } from './tabs/Index';
export { MainBottomNavigation } from './tabs/MainBottomNavigation';
export { TermsPage } from './terms/TermsPage';
