/*
 * Lists the values of the environment in titled groups, in the order in which ENVIRONMENT holds
 * them. Titles serve as keys and so must differ, as must the labels within a group, being keys of
 * an object.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/design/colors';
import { Typography } from '@/design/Typography';

import { ENVIRONMENT, formatEnvironmentValue, NOT_SET } from './environment';

export function EnvironmentTab() {
  return (
    <>
      <Typography variant="heading3">현재 환경</Typography>
      {ENVIRONMENT.map(({ title, rows }) => (
        <View key={title} style={styles.group}>
          <Typography variant="body1">{title}</Typography>
          {Object.entries(rows).map(([label, value]) => {
            // Formatted once, since the text also decides the colour: a value that is not set
            // stands out in red. The text is selectable, so it can be copied.
            const text = formatEnvironmentValue(value);
            return (
              <View key={label}>
                <Typography variant="smallCaption" color={colors.white[40]}>
                  {label}
                </Typography>
                <Typography
                  variant="caption"
                  selectable
                  color={text === NOT_SET ? colors.primary.red : colors.white[100]}
                >
                  {text}
                </Typography>
              </View>
            );
          })}
        </View>
      ))}
    </>
  );
}

const styles = StyleSheet.create({ group: { gap: 10, marginTop: 8 } });
