export { MainBottomNavigation as default } from '@/shell/tabs/MainBottomNavigation';
