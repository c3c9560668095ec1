/*
 * Draws the line under the message field: a note at the start and a character counter at the end.
 * A text longer than LONG_MESSAGE gets the reply's price as its note; a shorter one gets the
 * number of free messages, if there are some.
 */
import { StyleSheet, View } from 'react-native';

import { useReplyPrice } from '@/chat/sending/replyPrice';
import { LONG_MESSAGE } from '@/chat/sending/sendMessage';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { IcBubbleFill12 } from '@/design/icons/bubble';
import { IcInfoOutline24 } from '@/design/icons/info';
import { Typography } from '@/design/Typography';
import { formatCurrencyAmount } from '@/wallet/currency';
import { CurrencyCode } from '@/wallet/currencyRecords';

/**
 * ChatInput gives the same number to the field as its maxLength, so the counter's maximum is the
 * limit that typing really meets.
 */
export const MAX_LENGTH = 3000;

interface ComposerFooterProps {
  conversationId: string;
  /**
   * Length of the text as typed, outer spaces included, in UTF-16 units: most emoji count as 2 or
   * more.
   */
  length: number;
  /**
   * At 0 the comparison yields false, which React leaves out, and no note shows.
   */
  freeMessages: number;
}

/** What the message will cost, and how long it is. */
export function ComposerFooter({ conversationId, length, freeMessages }: ComposerFooterProps) {
  const { t } = useTranslation();
  const price = useReplyPrice(conversationId);
  const accent = colors.primary.pink;

  return (
    <View style={styles.line}>
      {length > LONG_MESSAGE ? (
        <View style={styles.note}>
          <IcInfoOutline24 size={12} color={accent} />
          <Typography variant="smallCaption" color={accent} style={styles.text}>
            {t('chat.extraKepsWillBeUsed', { point: price })}
          </Typography>
        </View>
      ) : (
        freeMessages > 0 && (
          <View style={styles.note}>
            <IcBubbleFill12 color={colors.white[60]} />
            <Typography variant="smallCaption" color={colors.white[60]}>
              {formatCurrencyAmount(t, freeMessages, CurrencyCode.MESSAGE)}
            </Typography>
          </View>
        )
      )}
      <Typography
        variant="smallCaption"
        color={length >= LONG_MESSAGE ? accent : colors.white[40]}
        style={styles.counter}
      >
        {t('chat.characterCount', { length, max: MAX_LENGTH })}
      </Typography>
    </View>
  );
}

/**
 * The counter's automatic start margin pushes it to the end even when no note stands before it.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 16 },
  note: { flexDirection: 'row', alignItems: 'center', gap: 4, flexShrink: 1 },
  text: { flexShrink: 1 },
  counter: { marginStart: 'auto' },
});
