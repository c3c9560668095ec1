export { SettingPage as default } from '@/profiles/settings/SettingPage';
