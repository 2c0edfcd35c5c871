import { useEffect, useRef, useState } from 'react';
import type { PaymentMode } from '@/api/orders/paymentModes';
import type { CartDialog } from './CartDialog';

/** What the cart's sheet asks for. With `needsAddons` it asks by itself: the cart can't be read before. */
export const useCartDialog = (needsAddons: boolean) => {
  const [dialog, setDialog] = useState<CartDialog>({ step: 'removed' });
  const [isOpen, setOpen] = useState(false);
  /** Once add-ons were asked for here, a payment that they hold up waits for another press. */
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
