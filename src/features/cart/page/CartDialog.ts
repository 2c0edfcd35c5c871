import type { SelectedPackageAddonIds } from '@/api/cart/schemas';
import type { PaymentMode } from '@/api/orders/orderState';

/** What the cart asks for on its sheet. */
export type CartDialog =
  | { step: 'branch'; packageId: number; branchId: number | undefined }
  /** One package after the other, and then the payment. */
  | { step: 'branches'; mode: PaymentMode }
  | { step: 'addons'; packageId: number; selection: SelectedPackageAddonIds; isForced: boolean }
  /** Add-ons were withdrawn from packages in the cart. */
  | { step: 'removed' };
