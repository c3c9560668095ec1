/*
 * Frames the settings and wraps them in a KeyboardView; the header and the rows come from
 * SettingTemplate.
 */
import { DefaultTemplate } from '@/design/frames/DefaultTemplate';
import { KeyboardView } from '@/design/frames/KeyboardView';

import { SettingTemplate } from './SettingTemplate';

export function SettingPage() {
  return (
    <KeyboardView>
      <DefaultTemplate showBottomEdge={false}>
        <SettingTemplate />
      </DefaultTemplate>
    </KeyboardView>
  );
}
