/*
 * Lays the avatar, the character's name and up to two lines of biography over a clip. The picture
 * and the name form one link that calls onPressInfo; the biography stands outside it.
 * ShortformStage places this above its footer and decides where the link leads.
 */
import { StyleSheet, View } from 'react-native';

import { mediaUrl } from '@/core/network/mediaUrl';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { ProfileImgLoadingComponent } from '@/design/images/ProfileImgLoadingComponent';
import { Typography } from '@/design/Typography';

/**
 * One size for the picture, for the image asked of mediaUrl and for the grey circle, so the name
 * stays in place whether or not there is a picture.
 */
const AVATAR = 44;

interface ChatInfoOverlayProps {
  avatarUrl?: string;
  characterName: string;
  biography?: string;
  /** A press on the picture and the name. */
  onPressInfo: () => void;
}

/** Whose clip it is. Leaves room for the actions at the card's edge. */
export function ChatInfoOverlay(props: ChatInfoOverlayProps) {
  const { avatarUrl, characterName, biography, onPressInfo } = props;
  const { t } = useTranslation();

  // With box-none the container itself takes no touches, so a tap beside its children can reach
  // the sound button beneath.
  return (
    <View style={styles.info} pointerEvents="box-none">
      <Touchable role="link" onPress={onPressInfo} style={styles.row}>
        {avatarUrl ? (
          <ProfileImgLoadingComponent
            size={AVATAR}
            url={mediaUrl(avatarUrl, { width: AVATAR, height: AVATAR })}
          />
        ) : (
          <View style={styles.noAvatar} />
        )}
        <View style={styles.names}>
          <Typography variant="smallCaption" color={colors.white[60]}>
            {t('shortform.explore.clipFrom')}
          </Typography>
          <Typography variant="profile1">{characterName}</Typography>
        </View>
      </Touchable>
      {!!biography && (
        <Typography variant="bio" numberOfLines={2} ellipsizeMode="tail" lineHeight={17}>
          {biography}
        </Typography>
      )}
    </View>
  );
}

/**
 * The 60 of paddingEnd equals the width of the stack in ShortFormActionStack; change both
 * together, or long texts run under the actions.
 */
const styles = StyleSheet.create({
  info: { gap: 8, paddingEnd: 60 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  noAvatar: {
    width: AVATAR,
    height: AVATAR,
    borderRadius: AVATAR / 2,
    backgroundColor: colors.gray[6],
  },
  names: { flex: 1 },
});
