// One line for each resource of the API. Requests are matched in the order of the names.
export { accountRoutes } from './accounts';
export { adRoutes } from './ads';
export { appServiceRoutes } from './appService';
export { chatListRoutes } from './chatLists';
export { chatRoutes } from './chats';
export { conversationRoutes } from './conversations';
export { creatorRoutes } from './creators';
export { guideRoutes } from './guides';
export { messageRoutes } from './messages';
export { moderationRoutes } from './moderations';
export { personaRoutes } from './personas';
export { pointRoutes } from './points';
export { preferenceRoutes } from './preferences';
export { referralRoutes } from './referrals';
export { replyStreamRoutes } from './replyStream';
export { uploadRoutes } from './uploads';
