/*
 * Turns the ids it is given into one report target, adds what the user chose and wrote in
 * `ReportSteps`, and sends both. Logging and closing follow only after the report has arrived.
 * Errors thrown in `submit` travel through `ReportSteps` to `LeaveComment`, which shows the error
 * toast and keeps the text.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import type { Screen } from '@/core/navigation/screens';

import type { ReportDetails } from './moderationRecords';
import { ReportSteps } from './ReportSteps';
import { type ReportedIds, reportTarget } from './reportTarget';
import { useReportMutation } from './useReportMutation';

interface ReportBottomSheetProps extends ReportedIds {
  /** Called once the report has arrived. */
  handleClose: () => void;
  /** Where the sheet was opened. */
  screen: Screen;
  /** The tags of the chat concerned. */
  tags?: string[];
  style?: StyleProp<ViewStyle>;
}

/** Reports a chat, or a message, comment, story or character. */
export function ReportBottomSheet({
  handleClose,
  screen,
  tags = [],
  style,
  ...ids
}: ReportBottomSheetProps) {
  const { mutateAsync: sendReport } = useReportMutation();

  async function submit(details: ReportDetails) {
    const target = reportTarget(ids);
    // Reached when the ids are all absent or empty. Throwing, rather than returning, keeps
    // `LeaveComment` from thanking the user for a report that was not sent.
    if (!target) throw new Error('There is nothing to report');
    await sendReport({ ...target, ...details });
    // Only a message has an event of its own; reports on comments, stories and characters are
    // logged as `REPORT_CHAT`.
    StatisticsFactory.getInstance().logEvent({
      event: ids.messageId
        ? STATISTICS_EVENTS.REPORT_CONVERSATION_MESSAGE
        : STATISTICS_EVENTS.REPORT_CHAT,
      suggestEvent: {
        page_name: screen,
        event: { chats: [{ chat_id: ids.chatId ?? ids.characterId ?? '', tags, position: 0 }] },
      },
    });
    handleClose();
  }

  return <ReportSteps onSubmit={submit} style={style} />;
}
