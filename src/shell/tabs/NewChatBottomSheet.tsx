/*
 * Offers two cards side by side and hands a press to the caller; it neither navigates nor closes
 * the sheet it sits in. Both cards come from one component, fed with a colour, a picture, an icon
 * and a label. Within a card the order of the layers counts: the picture first, the shade over it,
 * and the texts on top.
 */
import { Image, type ImageSource } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import multiBackground from '@/assets/image/new_multi_bg.webp';
import singleBackground from '@/assets/image/new_single_bg.webp';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { IcAccountOutline24 } from '@/design/icons/account';
import { IcFollowersOutline24 } from '@/design/icons/followers';
import { Typography } from '@/design/Typography';
import { direction } from '@/platform/direction';

interface NewChatBottomSheetProps {
  onPressSingleChat: () => void;
  onPressMultiChat: () => void;
}

/** Asks whether one character is to be made, or a world of several. */
export function NewChatBottomSheet({
  onPressSingleChat,
  onPressMultiChat,
}: NewChatBottomSheetProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.cards}>
      <ChatTypeCard
        testID="new-chat-single-card"
        label={t('character.creator.createSingleCharacterChat')}
        icon={<IcAccountOutline24 />}
        backgroundColor={colors.primary.pink}
        backgroundImage={singleBackground}
        onPress={onPressSingleChat}
      />
      <ChatTypeCard
        testID="new-chat-multi-card"
        label={t('character.creator.createMultiChat')}
        icon={<IcFollowersOutline24 />}
        backgroundColor={colors.gradient.c841f3}
        backgroundImage={multiBackground}
        onPress={onPressMultiChat}
      />
    </View>
  );
}

interface ChatTypeCardProps {
  label: string;
  icon: ReactNode;
  /**
   * Has to be a hex colour of six digits, such as '#112233', because ChatTypeCard appends two
   * digits of alpha to it. A colour name, an rgb() value or the short form '#123' would give the
   * gradient an invalid colour.
   */
  backgroundColor: string;
  /**
   * In the native apps an imported picture is a number that stands for the bundled asset; on the
   * web it can be an object.
   */
  backgroundImage: ImageSource | number;
  onPress: () => void;
  testID: string;
}

/**
 * The shade runs from the card's own colour at alpha 00, fully clear, down to E6, which is 230 of
 * 255 or about 90 percent. The picture thus fades into the card towards the bottom, where the
 * label lies. The shade takes no touches, so they reach the card.
 */
function ChatTypeCard({
  label,
  icon,
  backgroundColor,
  backgroundImage,
  onPress,
  testID,
}: ChatTypeCardProps) {
  return (
    <Touchable
      testID={testID}
      activeOpacity={1}
      onPress={onPress}
      style={[styles.card, { backgroundColor }]}
    >
      <View {...direction.ltrProps} style={[direction.ltrProps.style, StyleSheet.absoluteFill]}>
        <Image source={backgroundImage} contentFit="cover" style={styles.picture} />
      </View>
      <LinearGradient
        colors={[`${backgroundColor}00`, `${backgroundColor}E6`]}
        pointerEvents="none"
        style={styles.shade}
      />
      <View style={styles.texts}>
        {icon}
        <Typography variant="listCell" style={styles.label}>
          {label}
        </Typography>
      </View>
    </Touchable>
  );
}

/**
 * In a window 390 wide, the cards share 390 - 2 * 16 - 12 = 346, so each is 173 wide and 173 * 142
 * / 166 = 148 high. The picture is a fifth higher than its card, and overflow cuts off what sticks
 * out below. The texts are placed by start, so they change sides in a language written from right
 * to left.
 */
const styles = StyleSheet.create({
  cards: { flexDirection: 'row', gap: 12, paddingVertical: 8, paddingHorizontal: 16 },
  card: { flex: 1, aspectRatio: 166 / 142, borderRadius: 16, overflow: 'hidden' },
  // On the right in every language: the picture is drawn for it.
  picture: { position: 'absolute', top: 0, end: 0, width: '88%', height: '120%', opacity: 0.8 },
  // So that the label can be read over any part of the picture.
  shade: { position: 'absolute', start: 0, end: 0, bottom: 0, height: '80%' },
  texts: { position: 'absolute', start: 16, bottom: 16, gap: 8 },
  label: { width: 130 },
});
