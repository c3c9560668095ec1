import type { CreatorProfileUpdate } from '@/profiles/creators/creatorRecords';

export interface ProfileForm {
  nickname: string;
  handle: string;
  /** The stored picture's id; empty for none. */
  pictureId: string;
}

/** Whether the form may be sent: a name, and a handle of lower-case letters and digits. */
export const isProfileValid = ({ nickname, handle }: ProfileForm): boolean =>
  nickname.trim() !== '' && /^[a-z0-9]+$/.test(handle);

/** What differs from the stored profile, and the picture, which is always sent along. */
export function profileUpdate(
  { nickname, handle, pictureId }: ProfileForm,
  stored: Pick<ProfileForm, 'nickname' | 'handle'>,
): CreatorProfileUpdate {
  return {
    ...(nickname !== stored.nickname && { nickname }),
    ...(handle !== stored.handle && { handle }),
    ...(pictureId !== '' && { media: { profile_id: pictureId } }),
  };
}
