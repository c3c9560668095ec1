/*
 * The message composer of one conversation: a growing text field with buttons for action markers,
 * reply suggestions and sending, and a footer below. The text lives in the chatInput store under
 * the conversation's id, and typing, marking and sending all write it there. Focus decides the
 * layout: the call button and the story toggle show without it, the send button with it. Up to
 * three hints hang on the buttons, and the composer makes room for the one that shows.
 */
import { useRef, useState } from 'react';
import {
  StyleSheet,
  type TextInput,
  type TextInputProps,
  View,
  type ViewProps,
} from 'react-native';

import { ChatMidnightCallButton } from '@/call/entry/ChatMidnightCallButton';
import { useGetConversation } from '@/chat/conversationQueries';
import { useObstacle } from '@/chat/sending/obstacle';
import { sendMessage } from '@/chat/sending/sendMessage';
import { suggestReplies, useCanSuggest } from '@/chat/suggestions/suggestReplies';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { IcActionOutline24 } from '@/design/icons/action';
import { IcMagicPenOutline24 } from '@/design/icons/magic';
import { IcSendFill24, IcStopFill24 } from '@/design/icons/send';
import { Tooltip } from '@/design/modals/Tooltip';
import { keyboard } from '@/platform/keyboard';
import { getCurrencyBalanceAmount } from '@/wallet/currency';
import { CurrencyCode } from '@/wallet/currencyRecords';
import { usePointBalances } from '@/wallet/pointQueries';

import { toggleActionMarkers } from './actionMarkers';
import { setChatInput, useChatInput } from './chatInput';
import { ComposerFooter, MAX_LENGTH } from './ComposerFooter';
import { GrowingInput } from './GrowingInput';
import { PublishStoryToggle } from './PublishStoryToggle';
import { useComposerTour } from './useComposerTour';
import { useLateBlur } from './useLateBlur';

export function ChatInput({ conversationId }: { conversationId: string }) {
  const { t } = useTranslation();
  const text = useChatInput(conversationId);
  const { data: conversation } = useGetConversation(conversationId);
  // Other obstacles leave the send icon in place; only a reply under way swaps it for the stop
  // icon.
  const isBusy = useObstacle(conversationId) === 'reply';
  // This only dims the pen. A press goes to suggestReplies either way.
  const canSuggest = useCanSuggest(conversationId);
  const { data: balances } = usePointBalances();
  const field = useRef<TextInput>(null);
  // The send button is rendered only while isFocused holds, so it gets the same follow handlers as
  // the field. If a blur took it away at once, the press that caused the blur could be lost.
  const { isFocused, follow, leave } = useLateBlur();
  // Undefined leaves the cursor to the field. Only toggleMarkers sets a value, and the next
  // selection change clears it, since a lasting value would pin the cursor in one place.
  const [selection, setSelection] = useState<TextInputProps['selection']>();
  const tour = useComposerTour();
  const freeMessages = getCurrencyBalanceAmount(balances?.items, CurrencyCode.MESSAGE);

  // Needs the focus as well, because this hint hangs on the send button.
  const isFreeChatHintVisible = isFocused && freeMessages > 0 && tour.isFreeChatHintDue;
  // The messages end above it.
  const [tipHeight, setTipHeight] = useState(0);
  // All the tooltips report here, and the last one laid out sets the height.
  const measureTip: ViewProps['onLayout'] = ({ nativeEvent }) =>
    setTipHeight(nativeEvent.layout.height);
  // The height keeps its last value after a hint closes, so this flag decides whether the margin
  // applies.
  const hasTip = tour.isActionHintVisible || tour.isSuggestionHintVisible || isFreeChatHintVisible;

  function change(next: string) {
    setChatInput(conversationId, next);
    // Clearing the field does not count as typing, so the hint stays for an empty text.
    if (next !== '') tour.dismissFreeChatHint();
  }

  function send() {
    tour.dismissFreeChatHint();
    const trimmed = text.trim();
    // Sends "  hi " as "hi". A blank text ends here, and when sendMessage returns false the text
    // stays in the field for another try.
    if (trimmed === '' || !sendMessage(conversationId, trimmed)) return;
    setChatInput(conversationId, '');
    keyboard.dismiss();
    leave();
  }

  function toggleMarkers() {
    const marked = toggleActionMarkers(text);
    setChatInput(conversationId, marked.text);
    // By then no hint covers the field, and it holds the new text.
    requestAnimationFrame(() => {
      field.current?.focus();
      // Equal ends place a cursor without selecting anything.
      setSelection({ start: marked.cursor, end: marked.cursor });
    });
  }

  function suggest() {
    // Logged before the request, so the tap counts whatever comes of it. Until the conversation
    // has loaded, the chat id is an empty string.
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.TAP_SUGGEST_MESSAGE,
      properties: { chatId: conversation?.chat.id ?? '' },
    });
    void suggestReplies(conversationId);
  }

  return (
    <View style={[styles.composer, hasTip && { marginTop: tipHeight }]}>
      <View style={styles.row}>
        {!isFocused && <ChatMidnightCallButton conversationId={conversationId} />}
        <GrowingInput
          ref={field}
          value={text}
          selection={selection}
          maxLength={MAX_LENGTH}
          placeholder={t('chat.talkTo', { name: conversation?.chat.name ?? '' })}
          onChangeText={change}
          onSelectionChange={() => setSelection(undefined)}
          {...follow}
        />
        <Tooltip
          type="right"
          content={t('chat.actionOrDescription')}
          isVisible={tour.isActionHintVisible}
          onLayout={measureTip}
          onPress={() => tour.dismissActionHint() && toggleMarkers()}
        >
          <Touchable
            accessibilityLabel={t('chat.actionOrDescription')}
            style={styles.button}
            onPress={() => tour.mayUseAction() && toggleMarkers()}
          >
            <IcActionOutline24 />
          </Touchable>
        </Tooltip>
        <Tooltip
          type="right"
          content={t('chat.getReplySuggestion')}
          isVisible={tour.isSuggestionHintVisible}
          onLayout={measureTip}
          onPress={tour.dismissSuggestionHint}
        >
          <Touchable
            accessibilityLabel={t('chat.getReplySuggestion')}
            style={styles.button}
            onPress={suggest}
          >
            <IcMagicPenOutline24 color={canSuggest ? colors.white[100] : UNAVAILABLE} />
          </Touchable>
        </Tooltip>
        {isFocused ? (
          <Tooltip
            type="right"
            variant="dark"
            modalEnabled={false}
            content={t('chat.sendingUsesOneFreeChat')}
            isVisible={isFreeChatHintVisible}
            onLayout={measureTip}
            onPress={tour.dismissFreeChatHint}
          >
            <Touchable
              accessibilityLabel={t('chat.send')}
              style={styles.button}
              onPress={send}
              {...follow}
            >
              {isBusy ? (
                <IcStopFill24 />
              ) : (
                <IcSendFill24 color={text.trim() === '' ? UNAVAILABLE : colors.primary.pink} />
              )}
            </Touchable>
          </Tooltip>
        ) : (
          <PublishStoryToggle conversationId={conversationId} />
        )}
      </View>
      <ComposerFooter
        conversationId={conversationId}
        length={text.length}
        freeMessages={freeMessages}
      />
    </View>
  );
}

/**
 * Standing below the component is fine, as it is read only during a render, after the module has
 * run.
 */
const UNAVAILABLE = '#646464';

/**
 * Aligning the row to its end keeps the buttons at the bottom while the field grows, and its
 * zIndex puts it above the footer, which comes later.
 */
const styles = StyleSheet.create({
  composer: {
    gap: 6,
    paddingTop: 8,
    paddingBottom: 8,
    paddingHorizontal: 12,
    backgroundColor: colors.gray[100],
  },
  row: { flexDirection: 'row', alignItems: 'flex-end', zIndex: 1 },
  button: { padding: 7 },
});
