/*
 * Fills the `StoryNews` layout for the moment after publishing, with a title and no caption. It
 * looks up the words itself but leaves closing the sheet and moving to the story to `onViewNow`.
 */
import { useTranslation } from '@/core/i18n/useTranslation';

import { StoryNews } from './CreateStoryIntroBottomSheet';

interface StoryPublishedBottomSheetProps {
  characterName?: string;
  characterImage?: string;
  onViewNow: () => void;
}

export function StoryPublishedBottomSheet({
  characterName,
  characterImage,
  onViewNow,
}: StoryPublishedBottomSheetProps) {
  const { t } = useTranslation();
  return (
    <StoryNews
      characterName={characterName}
      characterImage={characterImage}
      title={t('story.published.title')}
      buttonLabel={t('story.published.viewNow')}
      buttonTestID="story-published-view-now-button"
      onPress={onViewNow}
    />
  );
}
