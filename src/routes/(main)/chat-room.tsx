export { ChatRoomPage as default } from '@/chat/room/ChatRoomPage';
