import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { mediaUrl } from '@/core/network/mediaUrl';
import { colors } from '@/design/colors';
import { ProfileImgLoadingComponent } from '@/design/images/ProfileImgLoadingComponent';
import { Typography } from '@/design/Typography';

import { CallButtons } from './CallBox';

interface TimeExtensionModalProps {
  characterName: string;
  /** A path of the media server. */
  characterProfileUrl: string;
  onEndCall: () => void;
  onGoToShop: () => void;
}

/** The time is up: more keps, or the end. */
export function TimeExtensionModal({
  characterName,
  characterProfileUrl,
  onEndCall,
  onGoToShop,
}: TimeExtensionModalProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.sheet}>
      <ProfileImgLoadingComponent
        size={72}
        url={mediaUrl(characterProfileUrl, { width: 72, height: 72 })}
      />
      <Typography variant="heading2" role="heading" align="center">
        {t('midnightCall.stayOnCallWith', { characterName })}
      </Typography>
      <Typography variant="caption" align="center" color={colors.white[60]}>
        {t('midnightCall.extendWithKepsDescription')}
      </Typography>
      <CallButtons
        buttons={[
          { label: t('midnightCall.endCall'), onPress: onEndCall },
          { label: t('midnightCall.getMoreKeps'), isPlain: true, onPress: onGoToShop },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { alignItems: 'center', gap: 12, padding: 16 },
});
