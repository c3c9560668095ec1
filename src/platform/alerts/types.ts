export interface Question {
  title: string;
  message: string;
  cancel: string;
  confirm: string;
}

/** The system's own dialog, which stands over everything. */
export interface Alerts {
  /** Resolves with whether the user has confirmed. */
  ask(question: Question): Promise<boolean>;
}
