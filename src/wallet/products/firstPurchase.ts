import { useAuthMe } from '@/core/auth/authQueries';
import { settings } from '@/settings';

import { useIapGetProducts } from './productQueries';
import {
  type Product,
  type ProductPromotion,
  PromotionCode,
  type ServerProduct,
} from './productRecords';

type Offering = Pick<ServerProduct, 'best_promotion'>;

/** Which kinds of promotion a code names, or the best promotions of one or several packs. */
export function getPromotion(input?: string | Offering | readonly Offering[] | null) {
  const codes =
    typeof input === 'string'
      ? [input]
      : [input ?? []].flat().map(({ best_promotion }) => best_promotion?.code);
  return {
    isFirstPurchaseBonus: codes.includes(PromotionCode.FIRST_PURCHASE_BONUS),
    isEventTicketBonus: codes.includes(PromotionCode.EVENT_TICKET_BONUS),
    isWebEventTicketBonus: codes.includes(PromotionCode.WEB_EVENT_TICKET_BONUS),
    isTicketEvent: codes.includes(PromotionCode.TICKET_EVENT),
    isWebPurchaseBonus: codes.includes(PromotionCode.WEB_PURCHASE_BONUS),
    isFirstPurchaseBonusTicket: codes.includes(PromotionCode.FIRST_PURCHASE_EVENT_TICKET_BONUS),
  };
}

/** The welcome offer, of the first pack that has it. */
export function getFirstPurchaseBonusItem(
  products?: readonly Pick<Product, 'payment_options'>[],
): ProductPromotion | undefined {
  return products
    ?.flatMap(({ payment_options }) => payment_options ?? [])
    .flatMap(({ promotions }) => promotions ?? [])
    .find(({ code }) => code === PromotionCode.FIRST_PURCHASE_BONUS);
}

/** Whether the user still has the welcome offer, and until when. */
export function useFirstPurchasePromotion() {
  const { data: products } = useIapGetProducts();
  const userId = useAuthMe().data?.id;
  const isAlwaysOffered = userId !== undefined && settings.welcomeOfferAccountIds.includes(userId);
  return {
    isFirstPurchaseBonus: isAlwaysOffered || getPromotion(products).isFirstPurchaseBonus,
    firstPurchaseBonusItem: getFirstPurchaseBonusItem(products),
  };
}
