/*
 * Draws a title field and a radio list of messages, one of which is picked to stand for the story.
 * The form keeps neither value: both come from the parent, and each change goes back through a
 * callback. Messages become rows that carry their own index and chosen state, and HighlightChoice
 * draws each row. Narration appears among them for context but cannot be picked.
 */
import { LegendList, type LegendListRef } from '@legendapp/list/react-native';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ConversationMessage } from '@/chat/conversationRecords';
import { CreateCharacterTitle } from '@/characters/form/CreateCharacterTextField';
import { isShallowEqual } from '@/core/isShallowEqual';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { TextField } from '@/design/controls/TextField';
import { Touchable } from '@/design/controls/Touchable';
import { useUpDownButton } from '@/design/controls/useUpDownButton';
import { Typography } from '@/design/Typography';

import { isNarration, StoryMessage } from './StoryMessage';
import { STORY_TITLE_MAX_LENGTH } from './storyRecords';

/**
 * Holds all that a row needs to draw itself. Rows are rebuilt on each render, but itemsAreEqual
 * compares them shallowly, so a row with the same message object, index and flag counts as
 * unchanged. A new pick therefore alters just the row that loses the mark and the one that gains
 * it.
 */
interface HighlightRow {
  message: ConversationMessage;
  index: number;
  isHighlight: boolean;
}

interface StoryFormProps {
  title: string;
  onChangeTitle: (title: string) => void;
  /** Oldest first. */
  messages: readonly ConversationMessage[];
  /**
   * When this is absent or matches no message, no radio is checked.
   */
  highlightId?: string;
  onHighlightChange: (message: ConversationMessage) => void;
  /** The list begins at the newest message, and counts from there. */
  isNewestFirst?: boolean;
  onEndReached?: () => void;
}

/** What a story is called, and the message that stands for it in lists. */
export function StoryForm({
  title,
  onChangeTitle,
  messages,
  highlightId,
  onHighlightChange,
  isNewestFirst = false,
  onEndReached,
}: StoryFormProps) {
  const { t } = useTranslation();
  // Stays null while there are no messages, since the list is not mounted then.
  const list = useRef<LegendListRef>(null);
  const scrollButtons = useUpDownButton({
    listRef: list,
    scrollThreshold: 100,
    inverted: true,
    isBottomAnchored: isNewestFirst,
  });
  // This is -1 without a match and 0 for the first message; neither passes the `> 0` test below,
  // so the list then starts where isNewestFirst puts it. A match at place 7 is scrolled to the
  // middle of the view.
  const highlightPlace = messages.findIndex(({ id }) => id === highlightId);
  // Counting from the newest keeps an index stable while older messages are added in front. Of 5
  // messages the newest has place 4 and index 5 - 1 - 4 = 0; with three older ones added it has
  // place 7 and index 8 - 1 - 7 = 0 again.
  const rows = messages.map((message, place): HighlightRow => ({
    message,
    index: isNewestFirst ? messages.length - 1 - place : place,
    isHighlight: message.id === highlightId,
  }));

  return (
    <View style={styles.form}>
      <View style={styles.section}>
        <CreateCharacterTitle title={t('story.publish.storyTitle')} required />
        <TextField
          testID="story-publish-title-input"
          aria-label={t('story.publish.storyTitle')}
          value={title}
          onChangeText={onChangeTitle}
          placeholder={t('story.publish.titlePlaceholder')}
          maxLength={STORY_TITLE_MAX_LENGTH}
          isMaxLength
        />
      </View>
      <View style={[styles.section, styles.highlight]}>
        <View>
          <CreateCharacterTitle title={t('story.publish.highlightMessage')} required />
          <Typography variant="smallCaption" color={colors.white[60]}>
            {t('story.publish.highlightDescription')}
          </Typography>
        </View>
        <View role="radiogroup" style={styles.panel}>
          {rows.length > 0 && (
            <LegendList
              ref={list}
              data={rows}
              keyExtractor={({ message }) => message.id}
              itemsAreEqual={isShallowEqual}
              estimatedItemSize={120}
              initialScrollAtEnd={isNewestFirst}
              initialScrollIndex={
                highlightPlace > 0 ? { index: highlightPlace, viewPosition: 0.5 } : undefined
              }
              alignItemsAtEnd={isNewestFirst}
              renderItem={({ item }: { item: HighlightRow }) => (
                <HighlightChoice row={item} onChoose={onHighlightChange} />
              )}
              onEndReachedThreshold={0.5}
              onEndReached={onEndReached}
              onScroll={scrollButtons.onScroll}
              showsVerticalScrollIndicator={false}
              keyboardShouldPersistTaps="handled"
              // Padding would hide a list for seconds that begins at its end.
              ListHeaderComponent={<View style={styles.edge} />}
              ListFooterComponent={<View style={styles.edge} />}
              style={styles.list}
            />
          )}
          {scrollButtons.renderScrollButtons()}
        </View>
      </View>
    </View>
  );
}

interface HighlightChoiceProps {
  row: HighlightRow;
  onChoose: (message: ConversationMessage) => void;
}

/** Narration is nobody's, and stands for no story. */
function HighlightChoice({ row: { message, index, isHighlight }, onChoose }: HighlightChoiceProps) {
  // Returns before the Touchable, so narration has neither a radio role nor a press. It still uses
  // up an index: with narration at 1, the test ids go from 0 to 2.
  if (isNarration(message)) return <StoryMessage message={message} />;
  return (
    <Touchable
      testID={`story-publish-highlight-message-${index}`}
      role="radio"
      aria-checked={isHighlight}
      onPress={() => onChoose(message)}
    >
      <View style={styles.untouched}>
        <StoryMessage message={message} style={isHighlight && styles.chosen} />
      </View>
    </Touchable>
  );
}

/**
 * With pointerEvents off in `untouched`, a press on the bubble goes to the radio around it and not
 * to something inside the bubble. The outline's offset is minus its width, which draws it within
 * the bubble's edge.
 */
const styles = StyleSheet.create({
  form: { flex: 1, gap: 20, paddingTop: 8, paddingHorizontal: 16 },
  section: { gap: 8 },
  highlight: { flex: 1 },
  panel: { flex: 1, borderRadius: 16, overflow: 'hidden', backgroundColor: colors.white[5] },
  list: { flex: 1 },
  edge: { height: 8 },
  untouched: { pointerEvents: 'none' },
  // A border would move all messages around it.
  chosen: {
    outlineWidth: 2,
    outlineOffset: -2,
    outlineStyle: 'solid',
    outlineColor: colors.primary.pink,
  },
});
