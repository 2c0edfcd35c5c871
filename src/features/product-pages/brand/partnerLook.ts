import { hexToRgba, isHexColor } from '@/elements/colors/hexToRgba';
import type { Brand } from './useBrand';

type Partner = Pick<Brand['attributes'], 'preferred_partner' | 'preferred_partner_colors'>;

/** From the pictures down into the page. */
const fadeTo = (color: string) =>
  isHexColor(color) ? ([hexToRgba(color, 0.01), hexToRgba(color, 0.9), hexToRgba(color)] as const) : undefined;

export type PartnerLook = {
  isPartner: boolean;
  /** Behind all of the page. */
  ground?: string;
  fade?: ReturnType<typeof fadeTo>;
  /** Of chips and panels. */
  fill?: string;
  text?: string;
};

/** The colours of a preferred partner's page, as far as it has any. With a ground of its own all of the page takes them. */
export const partnerLook = ({ preferred_partner, preferred_partner_colors }: Partner): PartnerLook => {
  if (!preferred_partner) return { isPartner: false };
  const { background_color, button_background_color, text_color } = preferred_partner_colors ?? {};
  return {
    isPartner: true,
    ground: background_color || undefined,
    fade: background_color ? fadeTo(background_color) : undefined,
    fill: button_background_color || undefined,
    text: text_color || undefined,
  };
};
