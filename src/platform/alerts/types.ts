export interface Question {
  title: string;
  message: string;
  /** Without it there is nothing to decide. */
  cancel?: string;
  confirm: string;
}

/** The system's own dialog, which stands over everything. */
export interface Alerts {
  /** Resolves with whether the user has confirmed. */
  ask(question: Question): Promise<boolean>;
}
