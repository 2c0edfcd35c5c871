/** The calls to action that the marketplace gives a package. The chats are named by their kind. */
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
