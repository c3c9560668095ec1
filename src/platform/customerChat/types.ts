/** What support sees of the user beside the talk. */
export type ChatProfile = Record<string, string | number>;

export interface ChatMember {
  memberId: string;
  profile: ChatProfile;
}

/** The service through which users talk with our support. */
export interface CustomerChat {
  /** Signs a user in. Says whether the service has let them in. */
  boot(member: ChatMember): Promise<boolean>;
  isBooted(): Promise<boolean>;
  shutdown(): void;
  /** The talk with support, or one of the service's prepared dialogues by its id. */
  open(workflowId?: string): void;
  setLanguage(language: 'en' | 'ja'): Promise<void>;
  addTags(tags: string[]): Promise<void>;
  removeTags(tags: string[]): Promise<void>;
  /** Under which the service reaches this device. */
  setPushToken(token: string): void;
  /** Takes a push that is the service's own; leaves all others alone. */
  receivePush(data: Readonly<Record<string, unknown>>): Promise<void>;
  /** Opens the talk of a push that was tapped before the user was signed in. */
  openStoredPush(): Promise<void>;
}
