export { AuthLayout as default } from '@/shell/AuthLayout';

/** A reloaded terms page can still go back. */
export const unstable_settings = { anchor: 'index' };
