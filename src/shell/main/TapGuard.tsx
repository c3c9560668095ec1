import { useSegments } from 'expo-router';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

const DOUBLE_TAP = 300;

/**
 * The second of two quick taps on what opens a screen would land on the new one, and might send a
 * message or switch adult content on there. It ends here.
 */
export function TapGuard() {
  const [, screen] = useSegments() as string[]; // the tabs count as one
  const [settledScreen, setSettledScreen] = useState(screen);

  useEffect(() => {
    const timer = setTimeout(() => setSettledScreen(screen), DOUBLE_TAP);
    return () => clearTimeout(timer);
  }, [screen]);

  if (screen === settledScreen) return null;
  return <View collapsable={false} style={StyleSheet.absoluteFill} />;
}
