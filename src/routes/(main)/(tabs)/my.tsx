export { MoreTab as default } from '@/profiles/more/MoreTab';
