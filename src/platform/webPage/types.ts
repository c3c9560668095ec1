export interface WebPageProps {
  /** Nothing is loaded while it is empty. */
  address: string;
  /** For screen readers. */
  title: string;
}
