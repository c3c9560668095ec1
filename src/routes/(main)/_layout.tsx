export { MainLayout as default } from '@/shell/MainLayout';

// A screen that is opened or reloaded by its address can go back.
export const unstable_settings = { anchor: '(tabs)' };
