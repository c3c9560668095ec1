/*
 * Asks whether a story is really to be deleted, and names it by its title. The card keeps no state
 * and deletes nothing itself: each of its two buttons hands the press to a callback, so the caller
 * runs the deletion and takes the form away.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Radius20Button } from '@/design/controls/Radius20Button';
import { Typography } from '@/design/Typography';

interface DeleteStoryFormProps {
  title: string;
  /**
   * Progress and failure have no place in this form; whoever passes the callback has to show them.
   */
  onDelete: () => void;
  onCancel: () => void;
}

export function DeleteStoryForm({ title, onDelete, onCancel }: DeleteStoryFormProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.card}>
      <Typography variant="heading3" role="heading">
        {t('story.view.deleteConfirmTitle', { title })}
      </Typography>
      <Typography variant="caption" color={colors.white[60]} style={styles.text}>
        {t('story.view.deleteConfirmDescription')}
      </Typography>
      <View style={styles.buttons}>
        <Radius20Button
          textVariant="button2"
          backgroundColor={colors.primary.red}
          onPress={onDelete}
          style={styles.button}
        >
          {t('story.view.deleteStory')}
        </Radius20Button>
        <Radius20Button
          textVariant="button2"
          backgroundColor={colors.white[100]}
          textColor={colors.black[100]}
          onPress={onCancel}
          style={styles.button}
        >
          {t('common.cancel')}
        </Radius20Button>
      </View>
    </View>
  );
}

/**
 * Both buttons have flex 1 and so share the row equally, however long their translated labels are.
 */
const styles = StyleSheet.create({
  card: { padding: 20, borderRadius: 20, backgroundColor: colors.gray[6] },
  text: { marginTop: 8 },
  buttons: { flexDirection: 'row', gap: 8, marginTop: 20 },
  button: { flex: 1, minHeight: 46, paddingHorizontal: 8 },
});
