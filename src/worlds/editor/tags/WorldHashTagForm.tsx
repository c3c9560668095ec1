/*
 * Shows a world's visible tags and lets the author remove them or type new ones. The real input
 * sits invisibly in a bottom sheet while the page draws its text as a tag in the making. That text
 * goes two ways: after a pause it becomes the name to look up for suggestions, and on a space or
 * "done" it goes through `register` to `useNewTag`, which answers through `onAddTag`. The sheet,
 * the keyboard and the limit are tied together, so that losing the keyboard or reaching the limit
 * closes the sheet.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { KepTextInput } from '@/design/controls/KepTextInput';
import { Touchable } from '@/design/controls/Touchable';
import { useKeyboard } from '@/design/frames/useKeyboard';
import { useMeasuredSize } from '@/design/frames/useMeasuredSize';
import { IcCloseOutline24 } from '@/design/icons/close';
import { IcPlusOutline24 } from '@/design/icons/plus';
import { useBottomSheetV2 } from '@/design/sheets/useBottomSheetV2';
import { Typography } from '@/design/Typography';
import { getTagName, isShownTag, TAG_PREFIX } from '@/discovery/hashtags';
import { RecommendTag } from '@/discovery/tags/RecommendTag';
import { useGetHashtag } from '@/discovery/tags/tagQueries';
import { WorldTag } from '@/worlds/WorldTag';

import { MAX_TAGS, useNewTag } from './useNewTag';

/**
 * In milliseconds; each change of the text starts the wait anew, so quick typing leads to one
 * lookup.
 */
const LOOKUP_PAUSE = 300;
/** The sheet moves the focus when it opens; the field takes it after that. */
const FOCUS_PAUSE = 100;

interface WorldHashTagFormProps {
  /** All of the world's tags; hidden ones stay among them. */
  tags: string[];
  /**
   * Replaces the whole list, so it must be given the hidden tags too.
   */
  setTags: (tags: string[]) => void;
  onAddTag: (tag: string) => void;
  /** The selector covers the lower part of the page. */
  onPressMovePosition: () => void;
}

/** A world's tags, and the selector that adds one. */
export function WorldHashTagForm({
  tags,
  setTags,
  onAddTag,
  onPressMovePosition,
}: WorldHashTagFormProps) {
  const { t } = useTranslation();
  const [size, measure] = useMeasuredSize();
  const input = useRef<TextInput>(null);
  const [text, setText] = useState('');
  const [lookupName, setLookupName] = useState('');
  const hashtags = useGetHashtag(lookupName);
  const suggestions = hashtags.data?.items ?? [];
  // For display and counting only. Removing a tag filters `tags` instead, or the hidden ones would
  // be lost with the first removal.
  const shown = tags.filter(isShownTag);
  const isFull = shown.length >= MAX_TAGS;

  // With a transparent overlay the tag being typed stays visible on the page behind the sheet.
  const selector = useBottomSheetV2({
    style: styles.sheet,
    overlayBackgroundColor: 'transparent',
    isOwnScroller: true,
  });
  const { isOpen } = selector;
  const close = () => void selector.closeSheet();

  // Given the shown tags, so hidden ones do not use up places: ten shown and two hidden are full,
  // eight shown and two hidden leave room for two.
  const newTag = useNewTag({ tags: shown, suggestions, onAdd: onAddTag });

  /** The field is free for the next tag at once; one that could not be made comes back. */
  async function register(name: string): Promise<boolean> {
    input.current?.focus();
    // A refused name counts as dealt with, since the author has been told why. It stays in the
    // field, and `finish` may close the sheet.
    if (!newTag.mayAdd(name)) return true;
    // Cleared before the wait, so the next tag can be typed while the server makes this one.
    setText('');
    const isAdded = await newTag.add(name);
    // Whatever has been typed in the meantime wins; the failed name returns only to an empty
    // field.
    if (!isAdded) setText((now) => now || name);
    return isAdded;
  }

  useEffect(() => {
    // An emptied field is looked up without the pause, so that suggestions for the old text do not
    // linger.
    const timer = setTimeout(() => setLookupName(text), text === '' ? 0 : LOOKUP_PAUSE);
    return () => clearTimeout(timer);
  }, [text]);

  useEffect(() => {
    if (!isOpen) return;
    // Cleared if the sheet closes within the pause; otherwise the field would take the focus after
    // closing.
    const timer = setTimeout(() => input.current?.focus(), FOCUS_PAUSE);
    return () => clearTimeout(timer);
  }, [isOpen]);

  const { osKeyboardStatus } = useKeyboard();
  const closeNow = useEffectEvent(close);
  useEffect(() => {
    // Runs when either value changes, so the tag that fills the last place also closes the sheet.
    if (osKeyboardStatus === 'hide' || isFull) closeNow();
  }, [osKeyboardStatus, isFull]);

  function open() {
    // The button is dimmed when full but can still be pressed, so that the author learns the
    // reason.
    if (isFull) return newTag.refuseMore();
    setText('');
    selector.openSheet();
    onPressMovePosition();
  }

  function type(typed: string) {
    const next = getTagName(typed) ?? ''; // the "#" stands there already
    // A space ends a tag: "fog" is only kept as text, "fog " registers "fog", and a space alone
    // closes the sheet.
    if (!next.includes(' ')) return setText(next);
    const name = next.trim();
    if (name === '') close();
    else void register(name);
  }

  async function finish() {
    const name = text.trim();
    // Waits for the server: if the tag could not be made, the sheet stays open with the name back
    // in the field.
    if (name === '' || (await register(name))) close();
  }

  return (
    <View onLayout={measure} style={styles.tags}>
      {shown.map((tag) => (
        <Touchable
          key={tag}
          aria-label={`${t('common.remove')}: ${tag}`}
          onPress={() => setTags(tags.filter((each) => each !== tag))}
          style={styles.tag}
        >
          <WorldTag tag={tag}>
            <IcCloseOutline24 size={12} color={colors.white[60]} />
          </WorldTag>
        </Touchable>
      ))}
      {isOpen ? (
        <View style={styles.typed}>
          <Typography variant="button2" color={colors.white[60]}>
            {TAG_PREFIX}
          </Typography>
          <Typography variant="button2" style={styles.typedText}>
            {text}
          </Typography>
        </View>
      ) : (
        <Touchable onPress={open} style={[styles.add, isFull && styles.full]}>
          <IcPlusOutline24 size={12} />
          <Typography variant="button2">{t('character.creator.addTag')}</Typography>
        </Touchable>
      )}
      {selector.renderBottomSheet({
        children: (
          <>
            <KepTextInput
              ref={input}
              testID="world-hashtag-input"
              aria-label={t('character.creator.addTag')}
              value={text}
              onChangeText={type}
              onSubmitEditing={() => void finish()}
              submitBehavior="submit"
              returnKeyType="done"
              autoCapitalize="none"
              autoCorrect={false}
              maxLength={50}
              style={styles.input}
            />
            <RecommendTag
              data={suggestions}
              isLoading={hashtags.isLoading}
              value={text}
              containerHeight={size?.height}
              onAddTag={(name) => void register(name)}
            />
          </>
        ),
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tag: { maxWidth: '100%' },
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderRadius: 6,
    backgroundColor: colors.white[20],
  },
  full: { opacity: 0.5 },
  typed: {
    flexDirection: 'row',
    maxWidth: '100%',
    paddingVertical: 5,
    paddingHorizontal: 9,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.white[60],
  },
  typedText: { flexShrink: 1, minWidth: 20 },
  sheet: { paddingHorizontal: 16, backgroundColor: 'transparent' },
  // The page shows what is typed into it.
  input: { position: 'absolute', width: 1, height: 1, padding: 0, opacity: 0 },
});
