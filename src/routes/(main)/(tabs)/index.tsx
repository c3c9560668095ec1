export { Index as default } from '@/shell/tabs/Index';
