import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { mediaUrl } from '@/core/network/mediaUrl';
import { SCREENS } from '@/core/navigation/screens';
import { colors } from '@/design/colors';
import { ProfileImgLoadingComponent } from '@/design/images/ProfileImgLoadingComponent';
import { DefaultBottomSheet } from '@/design/sheets/DefaultBottomSheet';
import { useGetRankedChats } from '@/discovery/rankedChatQueries';

/** The most popular character stands in the middle. */
const places = [
  { rank: 1, size: 40 },
  { rank: 0, size: 60 },
  { rank: 2, size: 40 },
];

/** Tells that a friend came. The text is the same in every language. */
export function ReferrerSignUp({ handleClose }: { handleClose: () => void }) {
  const { bottom } = useSafeAreaInsets();

  return (
    <DefaultBottomSheet
      image={<PopularCharacters />}
      title="Someone just signed up using your link!"
      description="Check your reward progress now."
      buttonLabel="See details"
      onSubmit={() => {
        router.navigate({ pathname: SCREENS.SHOP, params: { tab: 'history' } });
        handleClose();
      }}
      submitBackgroundColor={colors.iap.red}
      submitTextColor={colors.white[100]}
      submitTextVariant="button2"
      buttonStyle={{ marginBottom: bottom || 16 }}
    />
  );
}

function PopularCharacters() {
  const chats = useGetRankedChats().data?.pages.flatMap(({ items }) => items) ?? [];

  return (
    <View style={styles.pictures}>
      {places.map(({ rank, size }) => {
        const picture = chats[rank]?.chat_media.profiles[0]?.url;
        return (
          picture && (
            <ProfileImgLoadingComponent
              key={rank}
              url={mediaUrl(picture, { width: size, height: size })}
              size={size}
            />
          )
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  pictures: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minHeight: 60,
    marginBottom: 24,
  },
});
