/*
 * Picks one of two window-sized animations from the phase of the call and draws it in an absolute
 * layer that lets touches through. In the phases where neither side speaks it draws nothing.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import characterIsSpeaking from '@/assets/animation/character-is-speaking-render.json';
import userIsSpeaking from '@/assets/animation/user-is-speaking-render.json';
import { MidnightCallPhase } from '@/call/midnightCallRecords';
import { VectorAnimation } from '@/platform/vectorAnimation';

/** Brings the rings around the character's picture. */
export const RAISED = 150;

/** Shows who is speaking, over the whole screen. */
export function SpeakingAnimation({ phase }: { phase: MidnightCallPhase }) {
  const { width, height } = useWindowDimensions();
  const isUser = phase === MidnightCallPhase.USER_SPEAKING;
  const isCharacter =
    phase === MidnightCallPhase.AI_SPEAKING || phase === MidnightCallPhase.GREETING;
  if (!isUser && !isCharacter) return null;

  // The key changes with the speaker, so a change of side mounts a fresh animation, while going
  // from GREETING to AI_SPEAKING keeps the same one.
  return (
    <View style={[styles.layer, isCharacter && { top: -RAISED }]}>
      <VectorAnimation
        key={String(isUser)}
        source={isUser ? userIsSpeaking : characterIsSpeaking}
        width={width}
        height={height}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, start: 0, pointerEvents: 'none' },
});
