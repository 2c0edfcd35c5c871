import type { TextKey } from '@/base/texts/table';
import type { CartResponse } from '../cart/schemas';

type Way = {
  /** What a cart costs when it is paid so; without a sum there it can't be. */
  price: keyof CartResponse['data']['attributes'] & `selected_${string}_price`;
  /** On the button, beside the other ways and alone. */
  button: TextKey;
  buttonAlone: TextKey;
  /** Said when nothing came of it. */
  failure: TextKey;
  /** In the bank's app, so that nobody sees here whether they have. */
  isPaidElsewhere: boolean;
  /** To the analytics services: how an order was paid, and a press on the product's page that leads there. */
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

/** For what the marketplace or a link names. */
export const isPaymentMode = (mode: string | null | undefined): mode is PaymentMode =>
  typeof mode === 'string' && Object.hasOwn(PAYMENT_MODES, mode);
