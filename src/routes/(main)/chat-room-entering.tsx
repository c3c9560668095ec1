export { ChatRoomEnteringPage as default } from '@/chat/entering/ChatRoomEnteringPage';
