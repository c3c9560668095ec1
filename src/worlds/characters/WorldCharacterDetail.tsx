/*
 * Shows one character in full, centred: picture, name, age and job, then the whole biography.
 * Unlike `WorldCharacterCard` it sets no limit on lines and can't be pressed.
 */
import { StyleSheet, View } from 'react-native';

import type { ChatCharacter } from '@/chat/chatRecords';
import { mediaUrl } from '@/core/network/mediaUrl';
import { colors } from '@/design/colors';
import { ProfileImgLoadingComponent } from '@/design/images/ProfileImgLoadingComponent';
import { Typography } from '@/design/Typography';

import { AgeAndJob } from './AgeAndJob';

const PICTURE = 80;

export function WorldCharacterDetail({ character }: { character: ChatCharacter }) {
  const { name, age, job, biography, character_media } = character;
  // The first profile, as on the card, but without one the picture is simply left out and the name
  // moves up.
  const picture = character_media?.profiles[0]?.url;
  return (
    <View style={styles.detail}>
      {picture && (
        <ProfileImgLoadingComponent
          size={PICTURE}
          url={mediaUrl(picture, { width: PICTURE, height: PICTURE })}
        />
      )}
      <Typography variant="profile2">{name}</Typography>
      <AgeAndJob variant="smallCaption" age={age} job={job} />
      <Typography variant="caption" color={colors.white[60]} style={styles.biography}>
        {biography}
      </Typography>
    </View>
  );
}

/**
 * `stretch` gives the biography the full width, since the centred column would otherwise shrink it
 * to its text.
 */
const styles = StyleSheet.create({
  detail: { alignItems: 'center', gap: 8, paddingTop: 8, paddingHorizontal: 16 },
  biography: { alignSelf: 'stretch', marginTop: 8 },
});
