/** Names who answers, so that the reward finds them. */
export function surveyAddress(surveyUrl: string, userId: string, promotionId: string): string {
  const sign = surveyUrl.includes('?') ? '&' : '?';
  const user = encodeURIComponent(userId);
  return `${surveyUrl}${sign}user_id=${user}&promotion_id=${encodeURIComponent(promotionId)}`;
}
