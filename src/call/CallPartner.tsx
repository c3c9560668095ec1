import { StyleSheet, View } from 'react-native';

import type { MediaProfile } from '@/core/records';
import { Typography } from '@/design/Typography';

import { CallPicture } from './CallPicture';

interface CallPartnerProps {
  /** Absent while it loads. */
  chat?: { name: string };
  profiles?: MediaProfile[];
}

/** Whom one calls: the name on top, the face in the free space. */
export function CallPartner({ chat, profiles }: CallPartnerProps) {
  return (
    <>
      <Typography variant="heading2" align="center" style={styles.name}>
        {chat?.name}
      </Typography>
      <View style={styles.space}>
        <CallPicture profiles={profiles} size={160} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  name: { paddingTop: 16, paddingHorizontal: 24 },
  space: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
