export interface ShareOutcome {
  /** "copied" where there is no share sheet: the text is on the clipboard. */
  action: 'shared' | 'copied' | 'dismissed';
  /** Where the text went, if the system tells. */
  target?: string;
}

/** The system's sheet that hands a text to other apps. */
export interface ShareSheet {
  /** Resolves when the sheet has gone. */
  open(message: string): Promise<ShareOutcome>;
}
