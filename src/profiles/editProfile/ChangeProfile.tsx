/*
 * Frames the profile form as a screen with a close button and a title; the bottom edge is switched
 * off because the form's button bar adds the safe area inset itself.
 */
import { useTranslation } from '@/core/i18n/useTranslation';
import { BackButtonHeader } from '@/design/frames/BackButtonHeader';
import { DefaultTemplate } from '@/design/frames/DefaultTemplate';
import { KeyboardView } from '@/design/frames/KeyboardView';

import { ChangeProfileTemplate } from './ChangeProfileTemplate';

export function ChangeProfile() {
  const { t } = useTranslation();
  return (
    <KeyboardView>
      <DefaultTemplate showBottomEdge={false}>
        <BackButtonHeader isClose title={t('more.editProfile')} />
        <ChangeProfileTemplate />
      </DefaultTemplate>
    </KeyboardView>
  );
}
