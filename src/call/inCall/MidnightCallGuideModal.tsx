/*
 * Draws a scrollable card that explains the call before it begins, with two of its texts cut into
 * lines so that parts of them can be coloured. The translated strings are split at their line
 * breaks, and the pieces or lines that carry the offer or the price get the pink highlight style.
 * It holds no state: the parent supplies the name and the busy flag, and hears of the user's
 * choice through the two callbacks.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { CONSTANTS } from '@/core/constants';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { CheckBox } from '@/design/controls/CheckBox';
import { Radius20Button } from '@/design/controls/Radius20Button';
import { Typography } from '@/design/Typography';

const PRICE = CONSTANTS.MIDNIGHT_CALL_KEP_PER_SEC;
/**
 * The brackets make split keep the matched words as pieces of their own: "Get 1 minute! now"
 * becomes "Get ", "1 minute!" and " now". Without them the words would vanish from the title.
 * There is no g flag, so test keeps no position between calls and can be asked about one piece
 * after the other.
 */
const KEY_WORDS = /(FREE|1 minute!)/;

interface MidnightCallGuideModalProps {
  /** What the character will call the user. */
  userName: string;
  /** The line is being opened. */
  isStarting: boolean;
  /**
   * The card doesn't close itself after this; the parent shows progress through isStarting and
   * decides when to take the card away.
   */
  onGotIt: () => void;
  onClose: () => void;
}

/** Explains the first call, which is free, before it begins. */
export function MidnightCallGuideModal({
  userName,
  isStarting,
  onGotIt,
  onClose,
}: MidnightCallGuideModalProps) {
  const { t } = useTranslation();
  // Read by a hook, so the card follows rotation and resizing: in a window of 390 by 844 it is 358
  // wide and at most 780 high.
  const { width, height } = useWindowDimensions();
  // Each line doubles as its React key below, so the lines of one text have to differ.
  const title = t('midnightCall.yourFirstCallFreeForOneMinute').split('\n');
  const rate = t('midnightCall.kepsWillBeUsedAtRate', { kepPerSecond: PRICE }).split('\n');
  const rules = [
    t('midnightCall.timeCountsOnlySpeaking'),
    t('midnightCall.callSeparateFromChat'),
    t('midnightCall.dontLeaveApp'),
    t('midnightCall.checkYourNameSetTo', { userName }),
  ];

  return (
    <ScrollView
      style={[styles.card, { width: width - 32, maxHeight: height - 64 }]}
      contentContainerStyle={styles.content}
    >
      <View role="heading">
        {title.map((line) => (
          <Typography key={line} variant="heading3" align="center">
            {line.split(KEY_WORDS).map((part) =>
              KEY_WORDS.test(part) ? (
                <Typography key={part} variant="body1" style={styles.highlight}>
                  {part}
                </Typography>
              ) : (
                part
              ),
            )}
          </Typography>
        ))}
      </View>
      <View>
        {rate.map((line) => {
          // A translation without the English words is still matched, by the digits of the price.
          const isPrice = line.includes('kep per second') || line.includes(String(PRICE));
          return (
            <Typography
              key={line}
              variant="caption"
              align="center"
              color={colors.white[80]}
              style={isPrice && styles.highlight}
            >
              {line}
            </Typography>
          );
        })}
      </View>
      <View style={styles.rules}>
        {rules.map((rule) => (
          <View key={rule} style={styles.rule}>
            <CheckBox checked size={16} />
            <Typography variant="caption" style={styles.text}>
              {rule}
            </Typography>
          </View>
        ))}
      </View>
      <Typography variant="caption" align="center" color={colors.white[60]}>
        {t('midnightCall.ifYouLeaveEarlyUnusedTime')}
      </Typography>
      <Radius20Button
        backgroundColor={colors.primary.pink}
        borderRadius={100}
        isBusy={isStarting}
        onPress={onGotIt}
        style={styles.button}
      >
        {t('midnightCall.gotIt')}
      </Radius20Button>
      <Radius20Button
        backgroundColor="transparent"
        textColor={colors.white[60]}
        textVariant="button2"
        onPress={onClose}
        style={styles.plain}
      >
        {t('midnightCall.notNow')}
      </Radius20Button>
    </ScrollView>
  );
}

/**
 * The card's flexGrow of 0 stops the ScrollView from stretching, so a short text gives a low card
 * and only a long one reaches maxHeight and scrolls.
 */
const styles = StyleSheet.create({
  card: { flexGrow: 0, borderRadius: 20, backgroundColor: colors.gray[8] },
  content: { gap: 16, paddingTop: 24, paddingBottom: 12, paddingHorizontal: 16 },
  highlight: { color: colors.primary.pink, fontSize: 16, fontWeight: '600', lineHeight: 23 },
  rules: { gap: 12, padding: 16, borderRadius: 12, backgroundColor: colors.white[5] },
  rule: { flexDirection: 'row', gap: 8 },
  text: { flex: 1 },
  button: { minHeight: 48 },
  plain: { marginTop: -8 },
});
