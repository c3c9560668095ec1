/** Links that the system hands to the app. */
export interface Links {
  /** The link that started the app. */
  initial(): Promise<string | null>;
  /** Links that arrive while the app runs. */
  onLink(listener: (link: string) => void): () => void;
  /** Hands a link to the system, which may give it back to the app. */
  open(link: string): Promise<void>;
}
