/*
 * Defines the reasons and sub-reasons a user can pick when reporting, each as a fixed text for the
 * server paired with a translation key for the label. `ReportSteps` shows the entries in this
 * order and finds the choice by its index. The sub-reason texts and their keys come from one
 * table, so the two lists of an entry line up.
 */
import type { TranslationKey } from '@/core/i18n/catalogues';

export interface ReportReason {
  /** What the server is told, in every language. */
  reason: string;
  reasonKey: TranslationKey;
  /**
   * When absent, `ReportSteps` skips the second step and sends no sub-type.
   */
  subReason?: readonly string[];
  /** The labels of the sub-reasons, in the same order. */
  subReasonKey?: readonly TranslationKey[];
}

/**
 * The property names are themselves the texts sent as `report_sub_type`; changing one changes what
 * the server receives, while the label depends on the key beside it.
 */
const subReasonKeys = {
  Impersonation: 'report.reasons.impersonation',
  'Commercial Spam': 'report.reasons.commercialSpam',
  'Threats & Harassment': 'report.reasons.threatsHarassment',
  'False Statements': 'report.reasons.falseStatements',
  'Hate Speech': 'report.reasons.hateSpeech',
  NSFW: 'report.reasons.nsfw',
  'Sexual Harassment': 'report.reasons.sexualHarassment',
  'Child Exploitation': 'report.reasons.childExploitation',
  'Excessive Violence': 'report.reasons.excessiveViolence',
  'Self Harm': 'report.reasons.selfHarm',
  'Terrorism & Extremism': 'report.reasons.terrorismExtremism',
  'Illegal Activities': 'report.reasons.illegalActivities',
  'Drug Transactions': 'report.reasons.drugTransactions',
  'Invading Privacy': 'report.reasons.invadingPrivacy',
} as const;

/**
 * Builds both lists from the same arguments, so index i means the same sub-reason in each:
 * ('Impersonation', 'Commercial Spam') gives the keys ending in `impersonation` and
 * `commercialSpam`, in that order. A text missing from `subReasonKeys` does not compile.
 */
const withSubReasons = (...subReason: (keyof typeof subReasonKeys)[]) => ({
  subReason,
  subReasonKey: subReason.map((text) => subReasonKeys[text]),
});

/**
 * The same sub-reason may appear under several reasons, but not twice under one, because its label
 * is the React key of its button.
 */
export const REPORT_REASON: readonly ReportReason[] = [
  { reason: 'General Feedback', reasonKey: 'report.reasons.generalFeedback' },
  {
    reason: 'Spam',
    reasonKey: 'report.reasons.spam',
    ...withSubReasons('Impersonation', 'Commercial Spam'),
  },
  {
    reason: 'Abuse/Harassment',
    reasonKey: 'report.reasons.abuseHarassment',
    ...withSubReasons(
      'Threats & Harassment',
      'False Statements',
      'Hate Speech',
      'NSFW',
      'Sexual Harassment',
      'Child Exploitation',
      'Impersonation',
    ),
  },
  {
    reason: 'Harm/Violence',
    reasonKey: 'report.reasons.harmViolence',
    ...withSubReasons('Excessive Violence', 'Self Harm', 'Terrorism & Extremism'),
  },
  { reason: 'Invading Privacy', reasonKey: 'report.reasons.invadingPrivacy' },
  {
    reason: 'Something Else',
    reasonKey: 'report.reasons.somethingElse',
    ...withSubReasons(
      'Threats & Harassment',
      'Excessive Violence',
      'False Statements',
      'Hate Speech',
      'NSFW',
      'Sexual Harassment',
      'Child Exploitation',
      'Self Harm',
      'Terrorism & Extremism',
      'Illegal Activities',
      'Drug Transactions',
      'Invading Privacy',
      'Impersonation',
      'Commercial Spam',
    ),
  },
];
