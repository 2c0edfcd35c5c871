import type { SelectedPackageAddonIds } from '@/api/cart/schemas';
import type { PaymentMode } from '@/api/orders/paymentModes';

/** What the cart asks for on its sheet. A question with a `mode` has held up a payment, which then goes on. */
export type CartDialog =
  | { step: 'branch'; packageId: number; branchId: number | undefined }
  /** One package after the other. The `sum` is what stood on the button. */
  | { step: 'branches'; mode: PaymentMode; sum: number | undefined }
  | {
      step: 'addons';
      packageId: number;
      selection: SelectedPackageAddonIds;
      /** They have to be stored again, even unchanged: the cart waits for that. */
      isForced?: boolean;
      mode?: PaymentMode;
    }
  /** Add-ons were withdrawn from packages in the cart. */
  | { step: 'removed'; mode?: PaymentMode };
