/*
 * Describes what is sent to the server for a store purchase, the states of a card order, and the
 * failure names for analytics.
 */
import type { formatIapReceiptDetail } from '@/wallet/products/storeRecords';

export interface StorePurchaseRequest {
  receipt_type: 'google_play_store';
  receipt_transaction_id: string;
  /**
   * Follows the return type of the function that builds it, so a change there changes the request
   * too.
   */
  receipt_detail: ReturnType<typeof formatIapReceiptDetail>;
  promotion_ids: string[];
}

/**
 * Only PENDING keeps useGetPurchase reading; the others end it.
 */
export const PurchaseStatus = {
  PENDING: 'pending',
  PAID: 'paid',
  FAILED: 'failed',
  CANCELLED: 'cancelled',
  REFUNDED: 'refunded',
  PARTIAL_REFUNDED: 'partial_refunded',
} as const;
export type PurchaseStatus = (typeof PurchaseStatus)[keyof typeof PurchaseStatus];

/** An order of the checkout by card. */
export interface CardOrder {
  status: PurchaseStatus;
  /** In US cents. */
  amount_total: number;
  product_id: string;
}

/** Why nothing was bought, as the analytics name it. */
export const PURCHASE_FAILURE_TYPE = {
  USER_CANCELLED: 'user_cancelled',
  NETWORK_ERROR: 'network_error',
  SERVICE_ERROR: 'service_error',
  IAP_NOT_AVAILABLE: 'iap_not_available',
  SERVER_VALIDATION_FAILED: 'server_validation_failed',
  RESTORE_FAILED: 'restore_failed',
  UNKNOWN: 'unknown',
} as const;
