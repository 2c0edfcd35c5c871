import type { PartnerColors } from '@/catalogue/coupons/PartnerColors';
import { hexToRgba, isHexColor } from '@/elements/colors/hexToRgba';
import type { Brand } from './useBrand';

type Partner = Pick<Brand['attributes'], 'preferred_partner' | 'preferred_partner_colors'>;

/** The gradient from the pictures into the page's background. */
const fadeTo = (color: string) =>
  isHexColor(color) ? ([hexToRgba(color, 0.01), hexToRgba(color, 0.9), hexToRgba(color)] as const) : undefined;

export type PartnerLook = PartnerColors & {
  isPartner: boolean;
  fade?: ReturnType<typeof fadeTo>;
  /** The background of chips and panels. */
  fill?: string;
};

/** The colours of a preferred partner's page. Where the partner has set none, the page's own stay. */
export const partnerLook = ({ preferred_partner, preferred_partner_colors }: Partner): PartnerLook => {
  if (!preferred_partner) return { isPartner: false };
  const { background_color, button_background_color, text_color } = preferred_partner_colors ?? {};
  return {
    isPartner: true,
    background: background_color || undefined,
    fade: background_color ? fadeTo(background_color) : undefined,
    fill: button_background_color || undefined,
    text: text_color || undefined,
  };
};
