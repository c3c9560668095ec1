import { QueryClientProvider } from '@tanstack/react-query';
import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';

import { queryClient } from '@/core/network/queryClient';
import { crashReports } from '@/platform/crashReports';
import { splash } from '@/platform/splash';

import { AppLayout } from './AppLayout';

crashReports.start();
dayjs.extend(utc);
splash.keep();

export const RootLayout = crashReports.wrapRoot(function RootLayout() {
  return (
    <QueryClientProvider client={queryClient}>
      <AppLayout />
    </QueryClientProvider>
  );
});
