/*
 * Asks whether a world is to be public or private and then publishes it. The choice starts from
 * the world's present state and is held locally until the button is pressed; then form, pictures
 * and choice become one request body. Only after the request has succeeded are the unsaved copy
 * dropped, the parent told, the event logged and the sheet closed, in that order. A first
 * publication leads on to the "done" screen, a later one goes back to where the author came from.
 */
import { router } from 'expo-router';
import { type ComponentType, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Visibility } from '@/characters/form/characterForm';
import { useActivateChat } from '@/chat/chatQueries';
import type { Chat } from '@/chat/chatRecords';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { useTranslation } from '@/core/i18n/useTranslation';
import { markHere } from '@/core/navigation/here';
import { SCREENS } from '@/core/navigation/screens';
import type { MediaProfile } from '@/core/records';
import { useOneAtATime } from '@/core/useOneAtATime';
import { colors } from '@/design/colors';
import { Radius100Button } from '@/design/controls/Radius100Button';
import { Touchable } from '@/design/controls/Touchable';
import { IcGlobeOutline24 } from '@/design/icons/globe';
import { IcLockOutline24 } from '@/design/icons/lock';
import { Typography } from '@/design/Typography';

import { unsavedWorlds } from './unsavedWorlds';
import { toPublishBody, type WorldForm } from './worldForm';

/**
 * The order here is the order on screen. The labels are translation keys, resolved at rendering so
 * that they follow the current language.
 */
const OPTIONS = [
  { value: Visibility.PUBLIC, label: 'character.create.public', Icon: IcGlobeOutline24 },
  { value: Visibility.PRIVATE, label: 'character.create.private', Icon: IcLockOutline24 },
] as const;

interface WorldVisibilitySheetProps {
  chat: Chat;
  form: WorldForm;
  images: MediaProfile[];
  /** This is the world's first publication. */
  isNew: boolean;
  /**
   * Called after the server has accepted the world but before the sheet closes. The editor uses it
   * to stop treating the world as new.
   */
  onPublished: () => void;
  /**
   * Its promise is awaited before any navigation, so it should settle once the sheet is done
   * closing.
   */
  closeSheet: () => Promise<void>;
}

/** The last question before a world, or its new version, is out. */
export function WorldVisibilitySheet({
  chat,
  form,
  images,
  isNew,
  onPublished,
  closeSheet,
}: WorldVisibilitySheetProps) {
  const { t } = useTranslation();
  // What is private already does not become public by the way.
  const [visibility, setVisibility] = useState<Visibility>(
    isNew || chat.is_public ? Visibility.PUBLIC : Visibility.PRIVATE,
  );
  const { mutateAsync: activate } = useActivateChat();

  // Runs through useOneAtATime, whose isRunning disables the button and shows the spinner while
  // the request is under way.
  const publishing = useOneAtATime(async () => {
    // Taken before the first await: the author may move elsewhere while the request runs, and the
    // navigation at the end goes through this mark instead of acting blindly.
    const here = markHere();
    const { id: chatId, type: chatType } = chat;
    // Built once, before the request, so a later tap on the other option does not alter what is
    // being sent.
    const body = toPublishBody(form, chat, images, visibility === Visibility.PUBLIC);
    try {
      // The only call inside the try. An error in a later step is not mistaken for a failed
      // publication.
      await activate({ chatId, body });
    } catch {
      return; // the sheet stays for another try
    }
    // Must not come before the request has succeeded, or a failure would cost the author the
    // unsaved copy.
    unsavedWorlds.forget(chatId);
    onPublished();
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.TAP_CHAT_CREATE_COMPLETE,
      properties: { chatType },
    });
    await closeSheet();
    // Still the value from the render in which publishing began. onPublished has made the parent's
    // isNew false by now, but this running function keeps the one it closed over, so a first
    // publication still reaches the "done" screen.
    if (isNew) {
      here.ifStill(() =>
        router.push({ pathname: SCREENS.CREATE_CHARACTER_DONE, params: { chatId } }),
      );
    } else here.whenBack(() => router.back());
  });

  return (
    <View style={styles.sheet}>
      <Typography variant="heading2" role="heading">
        {t('world.visibility')}
      </Typography>
      <Typography variant="caption" color={colors.white[60]}>
        {t('world.visibilityDescription')}
      </Typography>
      <View role="radiogroup" style={styles.options}>
        {OPTIONS.map(({ value, label, Icon }) => (
          <Option
            key={value}
            label={t(label)}
            Icon={Icon}
            isChosen={value === visibility}
            onPress={() => setVisibility(value)}
          />
        ))}
      </View>
      <Radius100Button
        onPress={publishing.run}
        disabled={publishing.isRunning}
        leftIcon={publishing.isRunning && <ActivityIndicator color={colors.white[100]} />}
        style={styles.publish}
      >
        {t('story.publish.button')}
      </Radius100Button>
      <Radius100Button
        onPress={() => void closeSheet()}
        backgroundColor="transparent"
        textColor={colors.white[60]}
      >
        {t('common.cancel')}
      </Radius100Button>
    </View>
  );
}

interface OptionProps {
  label: string;
  /**
   * A component and not an element, because Option sets the size and the color that matches its
   * state.
   */
  Icon: ComponentType<{ size?: number; color?: string }>;
  isChosen: boolean;
  onPress: () => void;
}

function Option({ label, Icon, isChosen, onPress }: OptionProps) {
  // The chosen option has a white background, so its icon and label turn black to stay readable.
  const color = isChosen ? colors.black[100] : colors.white[100];
  return (
    <Touchable
      role="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.option, isChosen && styles.chosen]}
    >
      <Icon size={20} color={color} />
      <Typography variant="button2" color={color}>
        {label}
      </Typography>
    </Touchable>
  );
}

/**
 * Both options share the row equally through flex: 1, whatever the length of their labels.
 */
const styles = StyleSheet.create({
  sheet: { gap: 8, padding: 16, paddingBottom: 0 },
  publish: { gap: 8 },
  options: { flexDirection: 'row', gap: 8, marginVertical: 12 },
  option: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 46,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.white[20],
  },
  chosen: { borderColor: colors.white[100], backgroundColor: colors.white[100] },
});
