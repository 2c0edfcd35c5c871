import type { ProductResponse } from '@/api/packages/fetchProduct';

export const footerPropsOf = ({ id, attributes }: ProductResponse['data']) => {
  const { primary, secondary } = attributes.call_to_actions;
  return {
    packageId: Number(id),
    brandId: attributes.brand_id,
    hasOptions: attributes.diy_package ?? false,
    isSurgery: attributes.isSurgery,
    isPrimaryCtaCheckout: primary.add_to_cart,
    isPrimaryCtaChat: primary.chat,
    isSecondaryCtaChat: secondary.chat,
    isSecondaryCtaQrPayment: secondary.action_type === 'qr_prompt_pay',
    primaryButtonLabel: primary.label ?? '',
    secondaryButtonLabel: secondary.label ?? '',
  };
};
