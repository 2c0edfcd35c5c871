/** A preferred partner's page has colours of its own. */
export type PartnerColors = {
  /** The background of the whole page. */
  background?: string;
  text?: string;
};
