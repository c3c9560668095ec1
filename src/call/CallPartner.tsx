import { StyleSheet, View } from 'react-native';

import { mediaUrl } from '@/core/network/mediaUrl';
import type { MediaProfile } from '@/core/records';
import { ProfileImgLoadingComponent } from '@/design/images/ProfileImgLoadingComponent';
import { Typography } from '@/design/Typography';

const PICTURE = 160;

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
        <ProfileImgLoadingComponent
          size={PICTURE}
          url={mediaUrl(profiles?.[0]?.url ?? '', { width: PICTURE, height: PICTURE })}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  name: { paddingTop: 16, paddingHorizontal: 24 },
  space: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
