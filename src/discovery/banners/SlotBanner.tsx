/*
 * Turns a delivery into pictures to press: nothing for an empty list, a plain picture for one
 * item, a carousel for more. A press first looks for a search under the banner's id and opens the
 * search tab with it; without one, the tap goes to useBannerAction.
 */
import { Image } from 'expo-image';
import { router } from 'expo-router';
import { StyleSheet, useColorScheme, View } from 'react-native';

import { mediaUrl } from '@/core/network/mediaUrl';
import { SCREENS } from '@/core/navigation/screens';
import { Touchable } from '@/design/controls/Touchable';
import { clock } from '@/platform/clock';

import type { SlotBannerItem, SlotDelivery } from './BannerApi';
import { BannerCarousel } from './BannerCarousel';
import { useBannerAction } from './useBannerAction';

/** Banners that search instead of opening a link. */
const BANNER_SEARCH_QUERIES: Partial<Record<string, string>> = {
  'banner-vampires': '#Vampire',
};

interface SlotBannerProps {
  delivery: SlotDelivery;
  borderRadius?: number;
}

/** What the server has for a place of the app: one picture, or several that take turns. */
export function SlotBanner({ delivery, borderRadius }: SlotBannerProps) {
  const { handleBannerTap } = useBannerAction(delivery.delivery_id);
  const isDark = useColorScheme() === 'dark';
  const [only, second] = delivery.items;
  if (!only) return null;

  function press(item: SlotBannerItem) {
    const query = BANNER_SEARCH_QUERIES[item.banner_id];
    if (!query) return handleBannerTap(item);
    // The time makes the params differ between two presses on the same banner.
    router.push({ pathname: SCREENS.SEARCH_TAB, params: { query, t: String(clock.now()) } });
  }

  // A dark picture that is null or missing falls back to the main one. A "no_action" banner can
  // still be pressed if a search is listed for its id. An asset of 720 by 240 gives a ratio of 3,
  // so the picture is a third as high as it is wide.
  const pictureOf = (item: SlotBannerItem) => {
    const { width, height, media } = item.asset;
    const { url } = (isDark && media.dark_main) || media.main;
    return (
      <Touchable
        key={item.banner_id}
        testID={item.banner_id}
        disabled={item.action.type === 'no_action' && !BANNER_SEARCH_QUERIES[item.banner_id]}
        activeOpacity={0.9}
        onPress={() => press(item)}
      >
        <Image
          source={mediaUrl(url)}
          contentFit="cover"
          style={{ width: '100%', aspectRatio: width / height, borderRadius }}
        />
      </Touchable>
    );
  };

  if (!second) return <View style={styles.single}>{pictureOf(only)}</View>;
  return <BannerCarousel>{delivery.items.map(pictureOf)}</BannerCarousel>;
}

const styles = StyleSheet.create({ single: { width: '100%', paddingBottom: 16 } });
