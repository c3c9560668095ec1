import { settings } from '@/settings';

const { operatorLists } = settings;

/** As support reads them. */
const TAGS = [
  { tag: '고래', userIds: operatorLists.whaleUserIdList },
  { tag: '어뷰징-레퍼럴', userIds: operatorLists.referralCodeBlockedUsers },
  { tag: '어뷰징-환불', userIds: operatorLists.refundAbuseUsers },
  { tag: '어뷰징-코멘트', userIds: operatorLists.commentBlockedUsers },
];

/** The tags that the operators' lists give a user, and those that they take away. */
export function operatorTagsOf(userId: string) {
  const pick = (isListed: boolean) =>
    TAGS.filter(({ userIds }) => userIds.includes(userId) === isListed).map(({ tag }) => tag);
  return { added: pick(true), removed: pick(false) };
}
