export function PurchaseTab() {
  return null;
}
