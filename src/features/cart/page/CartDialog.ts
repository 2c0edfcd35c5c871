import type { SelectedPackageAddonIds } from '@/api/cart/schemas';
import type { PaymentMode } from '@/api/orders/paymentModes';

/** The content of the cart's sheet. A dialog with a `mode` has interrupted a payment, which continues afterwards. */
export type CartDialog =
  | { step: 'branch'; packageId: number; branchId: number | undefined }
  /** Asks for the branches of several packages in turn. `sum` is the amount that the pay button showed. */
  | { step: 'branches'; mode: PaymentMode; sum: number | undefined }
  | {
      step: 'addons';
      packageId: number;
      selection: SelectedPackageAddonIds;
      /** The add-ons must be saved even if they are unchanged: the marketplace waits for a new selection. */
      isForced?: boolean;
      mode?: PaymentMode;
    }
  /** Add-ons were withdrawn from packages in the cart. */
  | { step: 'removed'; mode?: PaymentMode };
