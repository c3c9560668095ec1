/*
 * Shows the form for picture, nickname and handle, with a done button in a bar below the scrolling
 * part. The values, the error and the saving belong to useProfileForm; each field reports its edit
 * through change with just its own key, and the button calls save. The picture upload is a
 * separate mutation, created here and handed to the image form.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { mediaUrl } from '@/core/network/mediaUrl';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Radius20Button } from '@/design/controls/Radius20Button';
import { useKeyboard } from '@/design/frames/useKeyboard';
import { MyImageChangeForm } from '@/profiles/avatar/MyImageChangeForm';
import { usePostCreatorMedias } from '@/profiles/creators/creatorQueries';

import { MyProfileTextField } from './MyProfileTextField';
import { useProfileForm } from './useProfileForm';

/**
 * Used for the displayed size and for the size asked of the media server, so the two stay equal.
 */
const PICTURE = 88;
/**
 * Limits nickname and handle alike; the text fields stop the input there.
 */
const MAX_LENGTH = 20;

export function ChangeProfileTemplate() {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { osKeyboardStatus } = useKeyboard();
  const upload = usePostCreatorMedias();
  // The error is the last part of a translation key under character.creator, so each new error
  // needs a text there. It is shown at the handle field.
  const { nickname, handle, pictureUrl, error, change, save, isSaving } = useProfileForm();

  // Taps on controls inside the scroll view work while the keyboard is open, instead of just
  // closing it. The bar's bottom padding is 16 with the keyboard up, since the inset lies behind
  // it; otherwise it is the inset, so 34 gives 34, and an inset of 0 falls back to 16. The button
  // is disabled during saving, which keeps a second tap from saving twice.
  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
        <View style={styles.picture}>
          <MyImageChangeForm
            imageSize={PICTURE}
            profileImage={
              pictureUrl ? mediaUrl(pictureUrl, { width: PICTURE, height: PICTURE }) : undefined
            }
            onChangeProfileImage={(picture) => change({ picture })}
            mutate={upload}
          />
        </View>
        <MyProfileTextField
          label={t('character.creator.nickname')}
          value={nickname}
          onChangeText={(text) => change({ nickname: text })}
          maxLength={MAX_LENGTH}
        />
        <MyProfileTextField
          label={t('character.creator.id')}
          value={handle}
          onChangeText={(text) => change({ handle: text })}
          maxLength={MAX_LENGTH}
          autoCapitalize="none"
          autoCorrect={false}
          errMessage={error && t(`character.creator.${error}`)}
        />
      </ScrollView>
      <View
        style={[styles.bar, { paddingBottom: osKeyboardStatus === 'show' ? 16 : bottom || 16 }]}
      >
        <Radius20Button
          backgroundColor={colors.primary.pink}
          borderRadius={100}
          disabled={isSaving}
          onPress={save}
        >
          {t('common.done')}
        </Radius20Button>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  form: { gap: 24, padding: 16 },
  picture: { alignItems: 'center' },
  bar: { paddingTop: 8, paddingHorizontal: 16 },
});
