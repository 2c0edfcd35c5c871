/** The calls to action that the marketplace has set for a package. `is…CtaChat` is the kind of chat, if the action is one. */
export type CallsToAction = {
  isPrimaryCtaCheckout: boolean;
  isPrimaryCtaChat: string | undefined;
  isSecondaryCtaChat: string | undefined;
  isSecondaryCtaQrPayment: boolean;
  primaryButtonLabel: string;
  secondaryButtonLabel: string;
};

export const layoutOf = ({
  isPrimaryCtaCheckout,
  isPrimaryCtaChat,
  isSecondaryCtaChat,
  isSecondaryCtaQrPayment,
}: CallsToAction) => {
  if (isPrimaryCtaChat && isSecondaryCtaChat) return 'chat';
  if ((isPrimaryCtaChat && isSecondaryCtaQrPayment) || (isPrimaryCtaCheckout && isSecondaryCtaChat)) return 'combined';
  return isPrimaryCtaCheckout || isSecondaryCtaQrPayment ? 'payment' : 'chat';
};
