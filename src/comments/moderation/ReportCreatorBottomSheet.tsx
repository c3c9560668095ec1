/*
 * Reports a creator through the same steps as other reports, with the target fixed to the given
 * id. `handleClose` runs only after the request has succeeded.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { type ReportDetails, ReportType } from './moderationRecords';
import { ReportSteps } from './ReportSteps';
import { useReportMutation } from './useReportMutation';

interface ReportCreatorBottomSheetProps {
  creatorId: string;
  /** Called once the report has arrived. */
  handleClose: () => void;
  style?: StyleProp<ViewStyle>;
}

export function ReportCreatorBottomSheet({
  creatorId,
  handleClose,
  style,
}: ReportCreatorBottomSheetProps) {
  const { mutateAsync: sendReport } = useReportMutation();

  async function submit(details: ReportDetails) {
    // An empty id counts as a failure, so `LeaveComment` shows its error toast and nothing is
    // sent.
    if (creatorId === '') throw new Error('There is nobody to report');
    await sendReport({ type: ReportType.creator, reported_creator_id: creatorId, ...details });
    handleClose();
  }

  return <ReportSteps onSubmit={submit} headingVariant="profile1" style={style} />;
}
