/*
 * Handles a tap on a banner in a fixed order: the guard for its asset decides, the click is
 * reported, then the link is filled and opened. Nothing waits for the report, so a slow one
 * doesn't delay the link.
 */
import { useState } from 'react';

import { useAuthMe } from '@/core/auth/authQueries';
import { openLink } from '@/core/links/openLink';
import { createTapGuard } from '@/discovery/cards/useTapDebounce';

import type { SlotBannerItem } from './BannerApi';
import { resolveActionValue } from './bannerLink';
import { useBannerClickEvent } from './bannerQueries';

const INTERVAL = 500;

/** What a tap on a banner does; a second one on the same picture has to wait a moment. */
export function useBannerAction(deliveryId: string) {
  const userId = useAuthMe().data?.id;
  const { mutate: report } = useBannerClickEvent();
  // Kept in state so that the guards outlast a render; a new Map would forget the last tap.
  const [guards] = useState(() => new Map<string, () => boolean>());

  async function open(template: string) {
    await openLink(await resolveActionValue(template, userId));
  }

  function handleBannerTap({ action, asset_id }: SlotBannerItem) {
    if (action.type === 'no_action') return;
    const isAllowed = guards.get(asset_id) ?? createTapGuard(INTERVAL);
    guards.set(asset_id, isAllowed);
    if (!isAllowed()) return;
    report({ delivery_id: deliveryId, asset_id, type: 'click', raw_data: {} });
    open(action.value).catch(() => undefined);
  }

  return { handleBannerTap };
}
