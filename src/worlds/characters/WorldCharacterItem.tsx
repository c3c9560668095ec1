import { StyleSheet, View } from 'react-native';

import type { ChatCharacter } from '@/chat/chatRecords';
import { mediaUrl } from '@/core/network/mediaUrl';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { ProfileImgLoadingComponent } from '@/design/images/ProfileImgLoadingComponent';
import { useBottomSheetV2 } from '@/design/sheets/useBottomSheetV2';
import { Typography } from '@/design/Typography';
import { CreatorNoneProfileImage } from '@/profiles/creators/CreatorNoneProfileImage';

import { AgeAndJob } from './AgeAndJob';
import { WorldCharacterDetail } from './WorldCharacterDetail';

const PICTURE = 80;

/** One of a world's characters; a tap tells more of it. */
export function WorldCharacterItem({ character }: { character: ChatCharacter }) {
  const { name, age, job, biography, character_media } = character;
  const picture = character_media?.profiles[0]?.url;
  const sheet = useBottomSheetV2({ isHandle: true });

  return (
    <>
      <Touchable onPress={sheet.openSheet} style={styles.card}>
        <View style={styles.picture}>
          {picture ? (
            <ProfileImgLoadingComponent
              size={PICTURE}
              url={mediaUrl(picture, { width: PICTURE, height: PICTURE })}
            />
          ) : (
            <CreatorNoneProfileImage name={name} size={PICTURE} fontSize={28} />
          )}
        </View>
        <Typography variant="button2" numberOfLines={1}>
          {name}
        </Typography>
        <AgeAndJob
          variant="smallCaption"
          color={colors.white[60]}
          numberOfLines={1}
          age={age}
          job={job}
        />
        <Typography variant="smallCaption" numberOfLines={2}>
          {biography}
        </Typography>
      </Touchable>
      {sheet.renderBottomSheet({ children: <WorldCharacterDetail character={character} /> })}
    </>
  );
}

const styles = StyleSheet.create({
  card: {
    width: 160,
    height: 200,
    gap: 2,
    padding: 12,
    borderRadius: 12,
    backgroundColor: colors.white[10],
  },
  picture: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
