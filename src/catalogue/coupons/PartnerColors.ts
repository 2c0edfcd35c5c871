/** A preferred partner's page has colours of its own. */
export type PartnerColors = { ground?: string; text?: string };
