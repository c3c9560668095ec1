/*
 * Starts services, translations and the splash hold while the module loads, then exports the root
 * component, which provides the query client.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';
import { StatusBar } from 'expo-status-bar';

import { i18n } from '@/core/i18n/i18n';
import { queryClient } from '@/core/network/queryClient';
import { crashReports } from '@/platform/crashReports';
import { splash } from '@/platform/splash';

import { AppLayout } from './AppLayout';
import { startServices } from './startUp/startServices';

startServices();
// Not awaited; `I18nProvider` skips its check until the translations are ready.
void i18n.start();
dayjs.extend(utc);
// Has to come before the first render; `AppLayout` hides the splash later.
splash.keep();

export const RootLayout = crashReports.wrapRoot(function RootLayout() {
  return (
    <QueryClientProvider client={queryClient}>
      <StatusBar style="light" />
      <AppLayout />
    </QueryClientProvider>
  );
});
