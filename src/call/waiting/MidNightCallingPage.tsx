/*
 * Puts a header with a close button above the calling template, on one colour up to both screen
 * edges. The header doesn't depend on the template, so the user can leave while the permission is
 * still being settled.
 */
import { router } from 'expo-router';

import { CallHeader } from '@/call/CallHeader';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { DefaultTemplate } from '@/design/frames/DefaultTemplate';

import { MidNightCallingTemplate } from './MidNightCallingTemplate';

const color = colors.gray[6];

export function MidNightCallingPage() {
  const { t } = useTranslation();
  return (
    <DefaultTemplate
      topEdgeColor={color}
      bottomEdgeColor={color}
      style={{ backgroundColor: color }}
    >
      <CallHeader isClose title={t('midnightCall.calling')} onPressBack={() => router.back()} />
      <MidNightCallingTemplate />
    </DefaultTemplate>
  );
}
