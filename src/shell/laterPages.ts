/*
 * Everything that the sign-in screen does without: one file of the web build, loaded by `later`.
 * A page's code runs when the page is first drawn. One line a page, sorted by name.
 * One file and not many, because the bundler puts what several share before the first screen.
 */
export { ChatCommentsPage } from '@/comments/page/ChatCommentsPage';
export { ChangeProfile } from '@/profiles/editProfile/ChangeProfile';
export { CharacterGeneratePage } from '@/characters/draft/CharacterGeneratePage';
export { ChatPage } from '@/chat/tab/ChatPage';
export { ChatRoomEnteringPage } from '@/chat/entering/ChatRoomEnteringPage';
export { ChatRoomPage } from '@/chat/room/ChatRoomPage';
export { EditWorldDetailPage } from '@/worlds/editor/EditWorldDetailPage';
export { EarnUpToKepsPage } from '@/wallet/referral/EarnUpToKepsPage';
export { CommentDetailPage } from '@/comments/detail/CommentDetailPage';
export { CreateCharacter } from '@/characters/form/CreateCharacter';
export { CreateCharacterDonePage } from '@/characters/done/CreateCharacterDonePage';
export { CreatorDetailPage } from '@/profiles/creatorPage/CreatorDetailPage';
export { ExplorePage } from '@/discovery/explore/ExplorePage';
export { FollowingListPage } from '@/profiles/following/FollowingListPage';
export { FriendDetailPage } from '@/profiles/friends/FriendDetailPage';
export { FriendsPage } from '@/profiles/friends/FriendsPage';
export { Index } from './tabs/Index';
export { KepPromotionExpiredPage } from '@/wallet/expiring/KepPromotionExpiredPage';
export { Lab } from '@/engagement/debug/Lab';
export { LabBottomSheetScreen } from '@/engagement/debug/LabBottomSheetScreen';
export { LoginSheet } from './signIn/LoginSheet';
export { MainBottomNavigation } from './tabs/MainBottomNavigation';
export { ManageBlocksPage } from '@/profiles/blocks/ManageBlocksPage';
export { MediaGeneratePage } from '@/characters/pictures/MediaGeneratePage';
export { MediaGeneratedImagesPage } from '@/characters/pictures/MediaGeneratedImagesPage';
export { MidNightCallingPage } from '@/call/waiting/MidNightCallingPage';
export { MidNightCallPage } from '@/call/inCall/MidNightCallPage';
export { MidNightCallWaitingPage } from '@/call/waiting/MidNightCallWaitingPage';
export { MorePage } from '@/profiles/more/MorePage';
export { MultiplierChanceScreen } from '@/wallet/games/MultiplierChanceScreen';
export { MyPage } from '@/profiles/creatorPage/MyPage';
export { NotificationBoxPage } from '@/engagement/notificationBox/NotificationBoxPage';
export { NotificationsPage } from '@/engagement/notificationSettings/NotificationsPage';
export { OnboardingGenresPage } from './onboarding/OnboardingGenresPage';
export { OnboardingTagsPage } from './onboarding/OnboardingTagsPage';
export { PersonaEditScreen } from '@/characters/personas/edit/PersonaEditScreen';
export { PersonaListScreen } from '@/characters/personas/list/PersonaListScreen';
export { RtlTestScreen } from '@/engagement/debug/RtlTestScreen';
export { RouletteSpinScreen } from '@/wallet/games/RouletteSpinScreen';
export { SearchPage } from '@/discovery/search/SearchPage';
export { SettingPage } from '@/profiles/settings/SettingPage';
export { ShopPage } from '@/wallet/shop/ShopPage';
export { ShopStripePage } from '@/wallet/checkout/ShopStripePage';
export { ShortformViewerPage } from '@/discovery/shortform/ShortformViewerPage';
export { SignedInLayout } from './main/SignedInLayout';
export { StoryViewPage } from '@/stories/viewer/StoryViewPage';
export { SurveyPage } from '@/engagement/survey/SurveyPage';
export { TermsPage } from './terms/TermsPage';
export { WorldDetailPage } from '@/worlds/detail/WorldDetailPage';
export { WorldMediaEditPage } from '@/worlds/editor/media/WorldMediaEditPage';
export { WorldPreviewPage } from '@/worlds/editor/preview/WorldPreviewPage';
