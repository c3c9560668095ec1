/*
 * Everything that the sign-in screen does without: one file of the web build, loaded by `later`.
 * One and not many, because the bundler puts what several such files share before the first screen.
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
