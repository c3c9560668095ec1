export interface ShareOutcome {
  /** "copied" where there is no share sheet: the text is on the clipboard. */
  action: 'shared' | 'copied' | 'dismissed';
  /** Where the text went, if the system tells. */
  target?: string;
}

/** The system's sheet that hands something to other apps. */
export interface ShareSheet {
  /** Resolves when the sheet has gone. */
  open(message: string): Promise<ShareOutcome>;
  /** The same for a PNG; where there is no share sheet, it is downloaded. */
  openPicture(picture: { uri: string; fileName: string; title: string }): Promise<void>;
}
