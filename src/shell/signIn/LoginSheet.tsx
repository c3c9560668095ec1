/*
 * Shows one of two bottom sheets over the sign-in screen: the choice of language, or the notice
 * after a login with a deleted account. The buttons inside close it through closeSheet, and
 * onClose is handed to the sheet hook so that the parent can drop the component.
 */
import { useEffect } from 'react';

import { useTranslation } from '@/core/i18n/useTranslation';
import { ConfirmForm } from '@/design/sheets/ConfirmForm';
import { useBottomSheet } from '@/design/sheets/useBottomSheet';
import { AppLanguageBottomSheet } from '@/profiles/language/AppLanguageBottomSheet';

export type LoginSheetKind = 'accountDeleted' | 'language';

/** Open for as long as it is mounted. */
export function LoginSheet({ kind, onClose }: { kind: LoginSheetKind; onClose: () => void }) {
  const { t } = useTranslation();
  const { openSheet, closeSheet, renderBottomSheet } = useBottomSheet({
    isHandle: kind === 'language',
    onClose,
  });
  // Runs after the first render, and again whenever openSheet is a new function, so it counts on
  // the hook to keep that one stable.
  useEffect(openSheet, [openSheet]);

  return renderBottomSheet({
    children:
      kind === 'language' ? (
        <AppLanguageBottomSheet onClose={() => void closeSheet()} />
      ) : (
        <ConfirmForm
          title={t('auth.loginFailed')}
          description={t('auth.cantSignUpAgain')}
          buttonTitle={t('common.ok')}
          onPress={() => void closeSheet()}
        />
      ),
  });
}
