import { Pressable } from 'react-native';

import { useAuthMe } from '@/core/auth/authQueries';
import { AuthEventEmitter } from '@/core/auth/session';
import { useTranslation } from '@/core/i18n/useTranslation';
import { DefaultTemplate } from '@/design/frames/DefaultTemplate';
import { Typography } from '@/design/Typography';

export function MorePage() {
  const { t } = useTranslation();
  const { data: user } = useAuthMe();
  return (
    <DefaultTemplate>
      <Typography variant="heading2">{user?.nickname}</Typography>
      <Pressable role="button" onPress={() => AuthEventEmitter.emit('logout')}>
        <Typography variant="button1">{t('settings.logOut')}</Typography>
      </Pressable>
    </DefaultTemplate>
  );
}
