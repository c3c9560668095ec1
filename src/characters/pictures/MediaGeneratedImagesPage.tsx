/*
 * Frames the grid of generated pictures with a titled back header, and leaves the bottom edge out
 * because the grid's template pads its save bar by the bottom inset itself.
 */
import { useTranslation } from '@/core/i18n/useTranslation';
import { BackButtonHeader } from '@/design/frames/BackButtonHeader';
import { DefaultTemplate } from '@/design/frames/DefaultTemplate';

import { MediaGeneratedImagesTemplate } from './MediaGeneratedImagesTemplate';

export function MediaGeneratedImagesPage() {
  const { t } = useTranslation();
  return (
    <DefaultTemplate showBottomEdge={false}>
      <BackButtonHeader title={t('media.generatedImages')} />
      <MediaGeneratedImagesTemplate />
    </DefaultTemplate>
  );
}
