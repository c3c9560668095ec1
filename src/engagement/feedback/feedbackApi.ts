import { apiClient } from '@/core/network/apiClient';
import { path } from '@/core/network/path';
import type { ItemAnswer } from '@/core/records';

export const UserFeedbackTarget = {
  APP: 'app',
  CONVERSATION_MESSAGE: 'conversation_message',
} as const;

/** Either an opinion of the app, whose reasons may follow, or one of a message. */
export type UserFeedback =
  | { is_liked: boolean }
  | { content: string }
  | {
      content: string;
      target: (typeof UserFeedbackTarget)[keyof typeof UserFeedbackTarget];
      conversation_message_id: string;
      /** In the user's language. */
      tags: string[];
      score: number;
    };

type FeedbackAnswer = ItemAnswer<{ id: string }>;

export const feedbackApi = {
  /** Truthy when the user may be asked for an opinion of the app. */
  async getUserFeedbackCheck(): Promise<unknown> {
    const { data } = await apiClient.get<ItemAnswer<unknown>>('/user/feedback/check');
    return data.item ?? false;
  },

  async postUserFeedback(body: UserFeedback) {
    const { data } = await apiClient.post<FeedbackAnswer>('/user/feedbacks', body);
    return data.item;
  },

  async putUserFeedback(feedbackId: string, body: UserFeedback) {
    const { data } = await apiClient.put<FeedbackAnswer>(path`/user/feedbacks/${feedbackId}`, body);
    return data.item;
  },
};
