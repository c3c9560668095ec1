export type ConsentTopic =
  | 'notice'
  | 'promotion'
  | 'activity_message'
  | 'activity_like'
  | 'activity_comment'
  | 'activity_follow'
  | 'activity_following_content';

export type ConsentChannel = 'email' | 'app_push';

/** What the user agrees to hear of, and how. Topics and channels may be absent. */
export type UserConsent = Partial<
  Record<ConsentTopic, Partial<Record<ConsentChannel, { consent: boolean }>>>
>;

/** One topic with one channel: a write changes one switch. */
export type ConsentChange = Partial<Record<ConsentTopic, Partial<Record<ConsentChannel, boolean>>>>;
