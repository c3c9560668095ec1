export { LoginPage as default } from '@/shell/signIn/LoginPage';
