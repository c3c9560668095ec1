/*
 * Draws a character as a card of fixed size that can be pressed as a whole: picture, name, age and
 * job, and the start of the biography. It only displays what it is given; what a press does is up
 * to the caller, in edit mode too.
 */
import { StyleSheet, View } from 'react-native';

import type { ChatCharacter } from '@/chat/chatRecords';
import { mediaUrl } from '@/core/network/mediaUrl';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { IcEditOutline24 } from '@/design/icons/edit';
import { ProfileImgLoadingComponent } from '@/design/images/ProfileImgLoadingComponent';
import { Typography } from '@/design/Typography';
import { CreatorNoneProfileImage } from '@/profiles/creators/CreatorNoneProfileImage';

import { AgeAndJob } from './AgeAndJob';

const PICTURE = 80;

interface WorldCharacterCardProps {
  character: ChatCharacter;
  /**
   * The pencil has no handler of its own, so a tap on it lands here as well.
   */
  onPress: () => void;
  /** Marked with a pencil: a tap edits the character. */
  isEdit?: boolean;
}

export function WorldCharacterCard({ character, onPress, isEdit }: WorldCharacterCardProps) {
  const { name, age, job, biography, character_media } = character;
  // Undefined when there is no media or the list of profiles is empty; the card then draws a
  // picture made from the name.
  const picture = character_media?.profiles[0]?.url;
  return (
    <Touchable onPress={onPress} style={styles.card}>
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
      {isEdit && (
        <View style={styles.pencil}>
          <IcEditOutline24 size={20} color={colors.white[60]} />
        </View>
      )}
    </Touchable>
  );
}

/**
 * The height is fixed and the text lines are capped, so `picture` with `flex: 1` takes what
 * remains. `end` places the pencil by reading direction, on the left in right-to-left layouts.
 */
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
  pencil: { position: 'absolute', top: 8, end: 8 },
});
