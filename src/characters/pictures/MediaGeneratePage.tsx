/*
 * Frames the picture generator as a screen and turns its route parameter into the usage that the
 * template works for.
 */
import { useLocalSearchParams } from 'expo-router';
import { StyleSheet } from 'react-native';

import { DefaultTemplate } from '@/design/frames/DefaultTemplate';
import { KeyboardAvoidingView } from '@/design/frames/KeyboardAvoidingView';

import { ImageUsageType } from './generationRecords';
import { MediaGenerateTemplate } from './MediaGenerateTemplate';

export function MediaGeneratePage() {
  // The type argument isn't checked at run time. Whatever isn't exactly the CHAT value, a missing
  // parameter included, therefore counts as CHARACTER.
  const { entryPoint } = useLocalSearchParams<{ entryPoint?: string }>();
  const { CHAT, CHARACTER } = ImageUsageType;
  return (
    <DefaultTemplate showBottomEdge={false}>
      <KeyboardAvoidingView style={styles.fill}>
        <MediaGenerateTemplate entryPoint={entryPoint === CHAT ? CHAT : CHARACTER} />
      </KeyboardAvoidingView>
    </DefaultTemplate>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
