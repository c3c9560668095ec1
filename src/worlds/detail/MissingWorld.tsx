/*
 * Shows a full page with a message and one button in place of a world that cannot be opened; the
 * button resets the router to the explore screen.
 */
import { useTranslation } from '@/core/i18n/useTranslation';
import { resetRouter } from '@/core/navigation/resetRouter';
import { SCREENS } from '@/core/navigation/screens';
import { failureOf } from '@/core/network/failure';
import { NotContent } from '@/design/controls/NotContent';
import { BackButtonHeader } from '@/design/frames/BackButtonHeader';
import { DefaultTemplate } from '@/design/frames/DefaultTemplate';

/** For a world that is gone, private or blocked: links and old lists still lead to it. */
export function MissingWorld({ error }: { error?: unknown }) {
  const { t } = useTranslation();
  // Only status 404 counts as deleted; other failures get the more general "no results" title.
  const isGone = failureOf(error).status === 404;
  return (
    <DefaultTemplate>
      <BackButtonHeader />
      <NotContent
        title={t(isGone ? 'chatRoom.chatDeleted' : 'search.noResultsFound')}
        btnLabel={t('chat.exploreCharacter')}
        onPress={() => resetRouter(SCREENS.EXPLORE)}
      />
    </DefaultTemplate>
  );
}
