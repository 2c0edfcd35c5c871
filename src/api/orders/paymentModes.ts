import type { TextKey } from '@/base/texts/table';
import type { CartResponse } from '../cart/schemas';

type Way = {
  /** The cart's attribute with the price for this way. Without a price only "regular" is offered. */
  price: keyof CartResponse['data']['attributes'] & `selected_${string}_price`;
  /** The button's text: `buttonAlone` if there is no other way to pay. */
  button: TextKey;
  buttonAlone: TextKey;
  /** The error message for a failed payment. */
  failure: TextKey;
  /** The user pays in the bank's app, so this app can't see whether they have. */
  isPaidElsewhere: boolean;
  /** For the analytics services: the name of the way, and the event of the product page's button that leads to it. */
  report: string;
  productClick: string;
};

/** The ways to pay an order, as the cart offers them. */
export const PAYMENT_MODES = {
  qr_code: {
    price: 'selected_qr_price',
    button: 'texts.qr_code_payment',
    buttonAlone: 'texts.qr_code_payment',
    failure: 'texts.payment_rejected',
    isPaidElsewhere: true,
    report: 'QR',
    productClick: 'checkout_button_click_qr',
  },
  regular: {
    price: 'selected_discounted_price',
    button: 'texts.other_payments',
    buttonAlone: 'texts.choose_your_payment_method',
    failure: 'texts.payment_failed_description',
    isPaidElsewhere: false,
    report: 'Beam',
    productClick: 'checkout_button_click_beam',
  },
} as const satisfies Record<string, Way>;

export type PaymentMode = keyof typeof PAYMENT_MODES;

/** Checks a value from the marketplace or a link. */
export const isPaymentMode = (mode: string | null | undefined): mode is PaymentMode =>
  typeof mode === 'string' && Object.hasOwn(PAYMENT_MODES, mode);
