/*
 * Draws a controlled input bar: a preview of the chosen picture, a row with the picture button,
 * the text field and the send button, and a line with a warning and a character count. It holds no
 * state. Text, picture and progress come in as props and presses go out through callbacks, so the
 * parent has to feed `onChangeText` back into `value`.
 */
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { MAX_LENGTH } from '@/comments/item/CommentEditor';
import { growing } from '@/comments/item/growing';
import { PickedPicture } from '@/comments/item/PickedPicture';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { KepTextInput } from '@/design/controls/KepTextInput';
import { Touchable } from '@/design/controls/Touchable';
import { IcArrowUpOutline16 } from '@/design/icons/arrow';
import { IcImageOutline24 } from '@/design/icons/image';
import { Typography } from '@/design/Typography';
import { AiChatTypographyStyle } from '@/design/typographyStyles';

interface CommentInputProps {
  /**
   * Left out, it counts as empty text, and the counter starts from 0.
   */
  value?: string;
  onChangeText?: (text: string) => void;
  /**
   * Also labels the field for screen readers. Without it, a translated default serves both
   * purposes.
   */
  placeholder?: string;
  /**
   * Covers the text field alone; the picture and send buttons don't look at it.
   */
  editable?: boolean;
  multiline?: boolean;
  onFocus?: () => void;
  /**
   * The button isn't disabled for empty text, so the handler gets those presses too.
   */
  onPressSend?: () => void;
  /** The last one is still on its way. */
  isSending?: boolean;
  /** Brings the button for a picture. */
  onPressImage?: () => void;
  /**
   * Called from the preview, which shows only while `imagePreview` is set.
   */
  onRemoveImage?: () => void;
  /** The chosen picture, a path of the media server. */
  imagePreview?: string;
  /**
   * Locks the picture button, which then shows a spinner, and the send button. Typing can go on.
   */
  isUploading?: boolean;
  /**
   * Counts UTF-16 units, as `length` does, so a single emoji can add two.
   */
  isShowCount?: boolean;
  isShowSendButton?: boolean;
  /** Says that referral codes are not welcome. */
  isShowProhibitReferrerd?: boolean;
  /**
   * Comes after the bar's own style, so it wins where both set the same property.
   */
  style?: StyleProp<ViewStyle>;
}

/** The bar under a list of comments. */
export function CommentInput({
  value = '',
  onChangeText,
  placeholder,
  editable = true,
  multiline = false,
  onFocus,
  onPressSend,
  isSending = false,
  onPressImage,
  onRemoveImage,
  imagePreview,
  isUploading = false,
  isShowCount = true,
  isShowSendButton = true,
  isShowProhibitReferrerd = false,
  style,
}: CommentInputProps) {
  const { t } = useTranslation();
  const hint = placeholder ?? t('character.comments.leaveYourComment');
  // An upload blocks sending so that the comment doesn't leave before its picture is ready, and a
  // running send blocks a second one. Only `isSending` turns the arrow into a spinner.
  const cannotSend = isUploading || isSending;

  return (
    <View style={[styles.bar, style]}>
      {imagePreview && <PickedPicture url={imagePreview} onRemove={onRemoveImage} />}
      <View style={styles.row}>
        {onPressImage && (
          <Touchable
            aria-label={t('character.comments.addImage')}
            onPress={onPressImage}
            disabled={isUploading}
            hitSlop={10}
            style={styles.round}
          >
            {isUploading ? (
              <ActivityIndicator size={16} color={colors.white[100]} />
            ) : (
              <IcImageOutline24 size={20} />
            )}
          </Touchable>
        )}
        <View style={styles.pill}>
          <KepTextInput
            testID="comment-input-field"
            value={value}
            onChangeText={onChangeText}
            onFocus={onFocus}
            editable={editable}
            multiline={multiline}
            maxLength={MAX_LENGTH}
            aria-label={hint}
            placeholder={hint}
            placeholderTextColor={colors.white[60]}
            selectionColor={colors.primary.pink}
            returnKeyType="send"
            style={styles.field}
          />
          {isShowSendButton && (
            <Touchable
              testID="comment-input-send-button"
              aria-label={t('chat.send')}
              onPress={onPressSend}
              disabled={cannotSend}
              hitSlop={8}
              style={[styles.send, cannotSend && styles.cannotSend]}
            >
              {isSending ? (
                <ActivityIndicator size={16} color={colors.white[100]} />
              ) : (
                <IcArrowUpOutline16 />
              )}
            </Touchable>
          )}
        </View>
      </View>
      <View style={styles.hints}>
        <Typography
          variant="smallCaption"
          color={colors.additional.negativeNoti}
          style={styles.warning}
        >
          {isShowProhibitReferrerd && t('character.comments.prohibitReferralCode')}
        </Typography>
        {isShowCount && (
          <Typography variant="smallCaption" color={colors.white[20]}>
            {`${value.length}/${MAX_LENGTH}`}
          </Typography>
        )}
      </View>
    </View>
  );
}

/**
 * The pill's minimum height of 36 is what the send button takes up: 30 plus a margin of 3 above
 * and below. `flex-end` keeps the buttons at the bottom while the field grows, up to 100. The
 * warning fills its row even without text, which holds the count at the far end.
 */
const styles = StyleSheet.create({
  bar: { gap: 8, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 8 },
  round: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: colors.white[10],
  },
  pill: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'flex-end',
    minHeight: 36,
    borderRadius: 20,
    backgroundColor: colors.white[20],
  },
  field: {
    ...AiChatTypographyStyle.caption,
    flex: 1,
    minWidth: 0,
    maxHeight: 100,
    paddingVertical: 9,
    paddingHorizontal: 14,
    color: colors.white[100],
    ...growing,
  },
  send: {
    width: 40,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    margin: 3,
    borderRadius: 15,
    backgroundColor: colors.primary.pink,
  },
  cannotSend: { opacity: 0.5 },
  hints: { flexDirection: 'row', gap: 8 },
  warning: { flex: 1 },
});
