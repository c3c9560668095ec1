/*
 * Draws a button that opens a small card above itself, whose one option leads to the story
 * creation screen for the given conversation. One open flag drives the icon's rotation, its dimmed
 * colour and whether the card is mounted. The card only reports a press; closing and navigating
 * happen in the toggle, which knows the conversation.
 */
import { router } from 'expo-router';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { SCREENS } from '@/core/navigation/screens';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { IcBookOutline24 } from '@/design/icons/book';
import { IcPlusOutline24 } from '@/design/icons/plus';
import { Typography } from '@/design/Typography';
import { font } from '@/design/typographyStyles';

/** What can be made of the conversation, behind a plus that becomes a cross. */
export function PublishStoryToggle({ conversationId }: { conversationId: string }) {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  const turn = useSharedValue(0);
  useEffect(() => {
    // Runs after the flag changes, so the icon takes 200 ms to turn while the card appears or goes
    // at once.
    turn.set(withTiming(isOpen ? 1 : 0, { duration: 200 }));
  }, [isOpen, turn]);
  // A quarter turn would look like the same plus; 45 degrees makes the cross. Halfway through, 0.5
  // gives 22.5deg.
  const turned = useAnimatedStyle(() => ({ transform: [{ rotate: `${turn.get() * 45}deg` }] }));

  return (
    <View>
      <Touchable
        aria-label={t('story.create.title')}
        aria-expanded={isOpen}
        onPress={() => setOpen(!isOpen)}
        style={styles.toggle}
      >
        <Animated.View style={turned}>
          <IcPlusOutline24 color={isOpen ? colors.white[40] : colors.white[100]} />
        </Animated.View>
      </Touchable>
      {isOpen && (
        <View style={styles.above}>
          <PublishStoryModal
            onPressPublish={() => {
              // Closes first, because a push keeps this screen mounted and the card would still be
              // open on return.
              setOpen(false);
              router.push({ pathname: SCREENS.CREATE_STORY, params: { conversationId } });
            }}
          />
        </View>
      )}
    </View>
  );
}

function PublishStoryModal({ onPressPublish }: { onPressPublish: () => void }) {
  const { t } = useTranslation();
  return (
    <View style={styles.card}>
      <Touchable testID="chat-publish-story-option" onPress={onPressPublish} style={styles.row}>
        <IcBookOutline24 size={20} />
        <Typography variant="body2" style={styles.label} numberOfLines={1}>
          {t('story.publish.title')}
        </Typography>
      </Touchable>
    </View>
  );
}

/**
 * The `above` box is out of the layout flow, so opening it moves nothing, and box-none lets
 * touches on its empty parts through.
 */
const styles = StyleSheet.create({
  toggle: { padding: 7 },
  above: {
    position: 'absolute',
    bottom: '100%',
    end: 0,
    width: 300, // as much as its longest text may take
    alignItems: 'flex-end',
    marginBottom: 12, // clear of the composer
    zIndex: 100,
    pointerEvents: 'box-none',
  },
  card: {
    gap: 8,
    padding: 8,
    borderRadius: 16,
    backgroundColor: colors.gray[6],
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 9,
    paddingHorizontal: 12,
  },
  label: { ...font('PlusJakartaSans-Medium'), fontSize: 16, lineHeight: 21.5 },
});
