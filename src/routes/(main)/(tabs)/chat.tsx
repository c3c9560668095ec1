export { ChatPage as default } from '@/chat/tab/ChatPage';
