/*
 * Draws the comment sheet's input bar straight from a `CommentDraft`: text, picture and progress
 * come out of it, and typing, picking, removing and sending go back to its functions. The bar
 * keeps no state, so it doesn't know whether it writes a comment or a reply; the owner of the
 * draft settles that and passes a placeholder to match.
 */
import { StyleSheet, View } from 'react-native';

import { MAX_LENGTH } from '@/comments/item/CommentEditor';
import { growing } from '@/comments/item/growing';
import { PickedPicture } from '@/comments/item/PickedPicture';
import type { CommentDraft } from '@/comments/useCommentDraft';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { KepTextInput } from '@/design/controls/KepTextInput';
import { Touchable } from '@/design/controls/Touchable';
import { IcImageOutline24 } from '@/design/icons/image';
import { IcSendFill24 } from '@/design/icons/send';
import { Typography } from '@/design/Typography';
import { AiChatTypographyStyle } from '@/design/typographyStyles';

interface ExploreCommentInputProps {
  draft: CommentDraft;
  /**
   * Also the field's label for screen readers, so it has to make sense when read aloud.
   */
  placeholder: string;
}

/** The bar at the foot of the comment sheet. */
export function ExploreCommentInput({ draft, placeholder }: ExploreCommentInputProps) {
  const { t } = useTranslation();
  const { text, picture, isUploading, isPosting } = draft;
  // Spaces and line breaks alone count as empty, so a picture can't be sent without words either.
  const isEmpty = text.trim() === '';
  // Any of the three disables the button and greys its background, but only missing text dims the
  // icon. An upload also locks the field and the picture button, while a send in progress leaves
  // both usable.
  const cannotSend = isEmpty || isUploading || isPosting;

  return (
    <View style={styles.composer}>
      {picture && (
        <PickedPicture url={picture.url} isUploading={isUploading} onRemove={draft.removePicture} />
      )}
      <View style={styles.row}>
        <Touchable
          aria-label={t('character.comments.addImage')}
          onPress={draft.pickPicture}
          disabled={isUploading}
          style={[styles.image, isUploading && styles.off]}
        >
          <IcImageOutline24 size={20} />
        </Touchable>
        <KepTextInput
          value={text}
          onChangeText={draft.setText}
          editable={!isUploading}
          multiline
          maxLength={MAX_LENGTH}
          aria-label={placeholder}
          placeholder={placeholder}
          placeholderTextColor={colors.white[40]}
          selectionColor={colors.primary.pink}
          returnKeyType="send"
          style={styles.field}
        />
        <Touchable
          aria-label={t('chat.send')}
          onPress={draft.send}
          disabled={cannotSend}
          hitSlop={4}
          style={[styles.send, cannotSend && styles.cannotSend]}
        >
          <IcSendFill24 size={18} color={isEmpty ? colors.white[40] : colors.white[100]} />
        </Touchable>
      </View>
      <Typography variant="smallCaption" color={colors.additional.negativeNoti}>
        {t('character.comments.prohibitReferralCode')}
      </Typography>
    </View>
  );
}

/**
 * The row is fixed at 44, and its parts add up to that: the send button is 36 with a margin of 4
 * above and below, the picture icon 20 with a padding of 12. A change to one of these needs the
 * others to follow.
 */
const styles = StyleSheet.create({
  composer: { gap: 8, paddingTop: 12, paddingHorizontal: 16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 44,
    borderRadius: 22,
    backgroundColor: colors.white[10],
  },
  image: { padding: 12 },
  off: { opacity: 0.5 },
  // Two lines show; longer texts scroll.
  field: {
    ...AiChatTypographyStyle.caption,
    flex: 1,
    minWidth: 0,
    maxHeight: 38,
    padding: 0,
    color: colors.white[100],
    ...growing,
  },
  send: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    margin: 4,
    borderRadius: 18,
    backgroundColor: colors.primary.pink,
  },
  cannotSend: { backgroundColor: colors.white[20] },
});
