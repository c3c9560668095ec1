import { useEffect, useState, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { syncRtl } from '@/core/i18n/direction';
import { i18n } from '@/core/i18n/i18n';
import { direction } from '@/platform/direction';
import { setPageLanguage } from '@/platform/pageLanguage';

import { RestartRequiredTemplate } from './RestartRequiredTemplate';

/** Keeps the layout direction in line with the language: only a restart can change it. */
export function I18nProvider({ children }: PropsWithChildren) {
  const [restartLanguage, setRestartLanguage] = useState<string>();

  useEffect(() => {
    let previous: string | undefined;
    const check = () => {
      if (!i18n.isInitialized) return;
      setPageLanguage(i18n.language);
      // The notice is for someone who still reads the language before.
      if (syncRtl(i18n.language)) setRestartLanguage(previous ?? i18n.language);
      previous = i18n.language;
    };
    check();
    return i18n.subscribe(check);
  }, []);

  return (
    <View {...direction.rootProps} style={[direction.rootProps.style, styles.fill]}>
      {restartLanguage === undefined ? (
        children
      ) : (
        <RestartRequiredTemplate language={restartLanguage} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
