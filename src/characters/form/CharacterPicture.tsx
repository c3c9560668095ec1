/*
 * Shows the character's picture and offers two ways to get one, generating it or uploading it.
 * Both are given the same onChange, so the form above holds the chosen picture and this component
 * stores nothing.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { mediaUrl } from '@/core/network/mediaUrl';
import type { MediaProfile } from '@/core/records';
import { colors } from '@/design/colors';
import { IcAccountOutline24 } from '@/design/icons/account';
import { IcMagicOutline24 } from '@/design/icons/magic';
import { IcUploadOutline24 } from '@/design/icons/upload';
import { Typography } from '@/design/Typography';
import { MyImageChangeFormWithModal } from '@/profiles/avatar/MyImageChangeFormWithModal';

import { usePostCharacterImage } from '../CharacterApi';
import { useGeneratedPicture } from './useGeneratedPicture';

/**
 * Used for the size on the screen and for the size asked of mediaUrl, so the two stay in step.
 */
const SIZE = 120;

interface CharacterPictureProps {
  picture?: MediaProfile;
  /**
   * An upload is passed on with only id, url and the source 'character_media', which the stored
   * form of a profile needs as well.
   */
  onChange: (picture: MediaProfile) => void;
  /** Says that a picture is missing. */
  isMissing: boolean;
}

export function CharacterPicture({ picture, onChange, isMissing }: CharacterPictureProps) {
  const { t } = useTranslation();
  const upload = usePostCharacterImage();
  const { generate } = useGeneratedPicture(onChange);

  return (
    <View style={styles.picture}>
      <MyImageChangeFormWithModal
        imageSize={SIZE}
        profileImage={picture && mediaUrl(picture.url, { width: SIZE, height: SIZE })}
        noneProfileImage={Nobody}
        mutate={upload}
        onChangeProfileImage={({ id, url }) => onChange({ id, url, source: 'character_media' })}
        labels={[
          {
            label: t('character.create.generateAiImage'),
            icon: <IcMagicOutline24 size={20} />,
            onPress: generate,
          },
          {
            label: t('character.create.uploadImage'),
            icon: <IcUploadOutline24 size={20} />,
            onPress: (pickAndUpload) => pickAndUpload(),
          },
        ]}
      />
      {isMissing && (
        <Typography variant="smallCaption" role="alert" color={colors.additional.negativeNoti}>
          {t('character.create.profileImageRequired')}
        </Typography>
      )}
    </View>
  );
}

/**
 * Half the size as radius makes a circle: at 120 the radius and the icon are both 60. It stands at
 * module level so that its identity stays the same between renders; a component created during
 * render would be mounted anew each time.
 */
function Nobody({ size }: { size: number }) {
  return (
    <View style={[styles.nobody, { width: size, height: size, borderRadius: size / 2 }]}>
      <IcAccountOutline24 size={size / 2} color={colors.white[40]} />
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { alignItems: 'center', gap: 12 },
  nobody: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.white[10] },
});
