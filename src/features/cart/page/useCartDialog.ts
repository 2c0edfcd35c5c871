import { useEffect, useRef, useState } from 'react';
import type { PaymentMode } from '@/api/orders/paymentModes';
import type { CartDialog } from './CartDialog';

/** The state of the cart's sheet. `needsAddons` opens it, as the cart can't load before add-ons are chosen. */
export const useCartDialog = (needsAddons: boolean) => {
  const [dialog, setDialog] = useState<CartDialog>({ step: 'removed' });
  const [isOpen, setOpen] = useState(false);
  /** After the sheet has asked for add-ons once, a payment that they block no longer continues by itself. */
  const hasAskedAddons = useRef(false);

  const show = (next: CartDialog) => {
    setDialog(next);
    setOpen(true);
  };

  const close = () => {
    setOpen(false);
    if (dialog.step === 'addons' || dialog.step === 'removed') hasAskedAddons.current = true;
  };

  useEffect(() => {
    if (!needsAddons) return;
    hasAskedAddons.current = true;
    show({ step: 'removed' });
  }, [needsAddons]);

  const showRemovedAddons = (mode: PaymentMode) =>
    show({ step: 'removed', mode: hasAskedAddons.current ? undefined : mode });

  return { dialog, isOpen, show, close, showRemovedAddons };
};
