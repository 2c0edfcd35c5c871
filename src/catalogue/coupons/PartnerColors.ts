/** A preferred partner's page has colours of its own. */
export type PartnerColors = { background_color?: string; text_color?: string };
