export { MorePage as default } from '@/profiles/more/MorePage';
