/*
 * Leads the user through a report by rendering one step at a time, chosen from two pieces of
 * state. Without a reason it lists the reasons, then the sub-reasons if the chosen one has some,
 * and finally the free text. Submitting there combines all three into `ReportDetails` for
 * `onSubmit`, whose rejection is handled by `LeaveComment`. No step leads back to an earlier one.
 */
import { useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Radius100Button } from '@/design/controls/Radius100Button';
import { Typography } from '@/design/Typography';
import type { TypographyVariant } from '@/design/typographyStyles';

import { LeaveComment } from './LeaveComment';
import type { ReportDetails } from './moderationRecords';
import { REPORT_REASON, type ReportReason } from './reportReasons';

interface ReportStepsProps {
  /** Sends the report and closes the sheet; fails when it did not arrive. */
  onSubmit: (details: ReportDetails) => Promise<void>;
  headingVariant?: TypographyVariant;
  style?: StyleProp<ViewStyle>;
}

/** The way through a report: why, more precisely why, and a free text. */
export function ReportSteps({ onSubmit, headingVariant = 'heading2', style }: ReportStepsProps) {
  const { t } = useTranslation();
  const [chosen, setChosen] = useState<ReportReason>();
  // Stays undefined both before a sub-reason is picked and when the reason has none;
  // `chosen.subReason` tells the two apart.
  const [subReason, setSubReason] = useState<string>();

  // Labels are mapped from `REPORT_REASON` in order, so the pressed index finds the reason again
  // whatever the language.
  if (!chosen) {
    return (
      <Choices
        heading={t('report.chooseReasonForReporting')}
        headingVariant={headingVariant}
        labels={REPORT_REASON.map(({ reasonKey }) => t(reasonKey))}
        onChoose={(index) => setChosen(REPORT_REASON[index])}
        style={style}
      />
    );
  }
  // 'Invading Privacy' has no sub-reasons and goes straight to the text. 'Spam' stops here:
  // pressing index 1 stores 'Commercial Spam', the untranslated text, although the button showed
  // its translation.
  if (chosen.subReason && subReason === undefined) {
    return (
      <Choices
        key={chosen.reason} // starts at its top
        heading={t(chosen.reasonKey)}
        headingVariant={headingVariant}
        labels={chosen.subReasonKey?.map((key) => t(key)) ?? []}
        onChoose={(index) => setSubReason(chosen.subReason?.[index])}
        style={style}
      />
    );
  }
  // `report_sub_type` is left out altogether when no sub-reason was chosen.
  return (
    <View style={[styles.step, style]}>
      <LeaveComment
        title={t('leaveComment.leaveAComment')}
        onSubmit={(reported_content) =>
          onSubmit({
            report_type: chosen.reason,
            ...(subReason !== undefined && { report_sub_type: subReason }),
            reported_content,
          })
        }
      />
    </View>
  );
}

interface ChoicesProps {
  heading: string;
  headingVariant: TypographyVariant;
  labels: string[];
  onChoose: (index: number) => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Reports the index and not the label, since labels are translated. Labels also serve as React
 * keys, so they must differ within one list.
 */
function Choices({ heading, headingVariant, labels, onChoose, style }: ChoicesProps) {
  return (
    <ScrollView style={styles.choices} contentContainerStyle={[styles.step, style]} bounces={false}>
      <Typography variant={headingVariant} role="heading" style={styles.heading}>
        {heading}
      </Typography>
      {labels.map((label, index) => (
        <Radius100Button
          key={label}
          onPress={() => onChoose(index)}
          backgroundColor="transparent"
          style={styles.choice}
        >
          {label}
        </Radius100Button>
      ))}
    </ScrollView>
  );
}

/**
 * A `ScrollView` grows to fill its parent by default; `flexGrow: 0` keeps a short list as tall as
 * its content.
 */
const styles = StyleSheet.create({
  choices: { flexGrow: 0 },
  step: { gap: 8, paddingTop: 8, paddingHorizontal: 16 },
  heading: { marginBottom: 8 },
  choice: { borderWidth: 1, borderColor: colors.white[20] },
});
