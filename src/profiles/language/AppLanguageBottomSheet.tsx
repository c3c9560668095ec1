/*
 * Lists the interface languages in a sheet, marks the current one and lets the user choose another
 * or cancel. A press hands the language's code to the selection hook, which also gets onClose and
 * the wish for a toast. The mark follows the current language from the translation hook, so a
 * press alone doesn't move it. The list is limited to a share of the window's height, and the
 * scroll hook gets the same share along with the selected row's position.
 */
import { Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { UI_LANGUAGES } from '@/core/i18n/languages';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { pressOnKey } from '@/design/controls/pressOnKey';
import { IcCompleted2Fill16, IcCompletedUnselectedOutline16 } from '@/design/icons/check';
import { Typography } from '@/design/Typography';

import { useLanguageSelect } from './useLanguageSelect';
import { useScrollToCenter } from './useScrollToCenter';

/**
 * Used both for the list's greatest height and for the scroll hook, which must agree on how much
 * of the list is visible. A window 800 high gives a list of at most 240.
 */
const LIST_HEIGHT_RATIO = 0.3;

interface Props {
  /**
   * Called directly by the cancel button, and passed to the selection hook as well.
   */
  onClose: () => void;
  /** Confirms the choice with a toast once the sheet has closed. */
  showToast?: boolean;
}

export function AppLanguageBottomSheet({ onClose, showToast = false }: Props) {
  const { t, currentLanguage } = useTranslation();
  const { height } = useWindowDimensions();
  const selectLanguage = useLanguageSelect({ onClose, withToast: showToast });
  // The index counts rows in the order they are drawn, since both come from UI_LANGUAGES. It is -1
  // when the current language isn't in that list.
  const scrollView = useScrollToCenter({
    selectedIndex: UI_LANGUAGES.findIndex(({ code }) => code === currentLanguage),
    scrollViewHeightRatio: LIST_HEIGHT_RATIO,
  });

  return (
    <View style={styles.sheet}>
      <Typography variant="heading3" style={styles.title}>
        {t('more.selectLanguage')}
      </Typography>
      <ScrollView
        ref={scrollView}
        style={{ maxHeight: height * LIST_HEIGHT_RATIO }}
        contentContainerStyle={styles.list}
        showsVerticalScrollIndicator={false}
      >
        {UI_LANGUAGES.map(({ code, label, flag }) => (
          <LanguageRow
            key={code}
            flag={flag}
            label={label}
            isSelected={code === currentLanguage}
            onPress={() => selectLanguage(code)}
          />
        ))}
      </ScrollView>
      <Pressable role="button" style={styles.cancel} onPress={onClose}>
        <Typography variant="button2" color={colors.white[60]}>
          {t('common.cancel')}
        </Typography>
      </Pressable>
    </View>
  );
}

/**
 * A row keeps no state: whether it is selected comes from the parent, and a press is only
 * reported.
 */
interface RowProps {
  flag: string;
  label: string;
  isSelected: boolean;
  onPress: () => void;
}

/**
 * Acts as a radio button, so the space key gets the same handler as a press. The spoken label is
 * the language's name alone, without the flag. Later styles win, so a selected row takes its
 * height from selectedRow, and a pressed one is dimmed on top of that.
 */
function LanguageRow({ flag, label, isSelected, onPress }: RowProps) {
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      aria-label={label}
      style={({ pressed }) => [
        styles.row,
        isSelected && styles.selectedRow,
        pressed && styles.pressed,
      ]}
      onPress={onPress}
      {...pressOnKey(' ', onPress)}
    >
      <View style={styles.name}>
        <Typography variant="button2">{flag}</Typography>
        <Typography variant="button2">{label}</Typography>
      </View>
      {isSelected ? (
        <IcCompleted2Fill16 color={colors.white[100]} />
      ) : (
        <IcCompletedUnselectedOutline16 color={colors.white[20]} />
      )}
    </Pressable>
  );
}

/**
 * Each row has a border, transparent unless selected, so selecting one doesn't push its content
 * inwards. The selected row is 54 high instead of 50, so rows are not all of one height.
 */
const styles = StyleSheet.create({
  sheet: {
    width: '100%',
    paddingBottom: 34,
    borderTopStartRadius: 12,
    borderTopEndRadius: 12,
    backgroundColor: colors.gray[6],
  },
  title: { marginTop: 8, marginBottom: 16, marginHorizontal: 16 },
  list: { gap: 8, paddingHorizontal: 16, paddingBottom: 16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 50,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 10,
    backgroundColor: colors.white[5],
  },
  selectedRow: { height: 54, borderColor: colors.white[100] },
  pressed: { opacity: 0.7 },
  name: { flexDirection: 'row', gap: 8 },
  cancel: { alignSelf: 'center', paddingVertical: 8, paddingHorizontal: 16 },
});
