/** Links that the system hands to the app. */
export interface Links {
  /** The link that started the app. */
  initial(): Promise<string | null>;
  /** Links that arrive while the app runs. */
  onLink(listener: (link: string) => void): () => void;
}
