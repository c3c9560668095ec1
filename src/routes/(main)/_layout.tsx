export { MainLayout as default } from '@/shell/MainLayout';

/** A reloaded room, or one opened by a link, can still go back. */
export const unstable_settings = { anchor: '(tabs)' };
