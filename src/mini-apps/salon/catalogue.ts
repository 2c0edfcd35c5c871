/** `analyticsName` is in English for every language. */
export const CATEGORIES = {
  spa_massage: { icon: '💆‍♀️', analyticsName: 'Spa & Massage' },
  nails: { icon: '💅', analyticsName: 'Nails' },
  eyelash_eyebrow: { icon: '👁️', analyticsName: 'Eyelash & Eyebrow' },
  hair_removal: { icon: '✨', analyticsName: 'Hair Removal' },
};

/**
 * Follows the keys of `CATEGORIES`, so a category added there also becomes valid here and gets a
 * tile on the first page.
 */
export type SalonCategory = keyof typeof CATEGORIES;

/**
 * `as const` keeps each id as a literal type, which `ServiceId` needs. The category and the
 * durations are added in `SALON_SERVICES`.
 */
const MASSAGES = [
  { id: 'aromatherapy_massage', icon: '🌺', color: '#F63FBC' },
  { id: 'thai_traditional_massage', icon: '🙏', color: '#0ECC4A' },
  { id: 'foot_massage', icon: '🦶', color: '#FF5D12' },
  { id: 'oil_massage', icon: '💧', color: '#F63FBC' },
  { id: 'body_scrub', icon: '✨', color: '#F63FBC' },
  { id: 'head_back_shoulder_massage', icon: '💆', color: '#0ECC4A' },
] as const;

/**
 * These have neither a colour nor durations.
 */
const OTHERS = [
  { id: 'gel_nails', category: 'nails', icon: '✨' },
  { id: 'hand_foot_spa', category: 'nails', icon: '🤲' },
  { id: 'manicure_pedicure', category: 'nails', icon: '💅' },
  { id: 'gel_nail_extensions_removal', category: 'nails', icon: '✂️' },
  { id: 'nail_extensions', category: 'nails', icon: '✨' },
  { id: 'nail_art', category: 'nails', icon: '🎨' },
  { id: 'eyelash_extension_refill', category: 'eyelash_eyebrow', icon: '👁️' },
  { id: 'eyelash_lifting_perming', category: 'eyelash_eyebrow', icon: '👁️' },
  { id: 'eyebrow_tattoo_touch_up', category: 'eyelash_eyebrow', icon: '✏️' },
  { id: 'eyebrow_lifting', category: 'eyelash_eyebrow', icon: '✨' },
  { id: 'face_waxing', category: 'hair_removal', icon: '✨' },
  { id: 'leg_waxing', category: 'hair_removal', icon: '🦵' },
  { id: 'arm_waxing', category: 'hair_removal', icon: '💪' },
  { id: 'full_body_waxing', category: 'hair_removal', icon: '🌟' },
  { id: 'brazilian_waxing', category: 'hair_removal', icon: '🌺' },
  { id: 'underarm_waxing', category: 'hair_removal', icon: '✨' },
] as const;

/**
 * A union of the ids in both lists, so a new entry extends it without a change here.
 */
type ServiceId = (typeof MASSAGES)[number]['id'] | (typeof OTHERS)[number]['id'];

/** The service's name is the text `salon.services.${id}`. */
export type SalonService = {
  /**
   * The pages also show the text `salon.services.${id}_description`, so a new id needs both texts.
   */
  id: ServiceId;
  category: SalonCategory;
  icon: string;
  /**
   * `ServiceBadge` falls back to light grey without it.
   */
  color?: string;
  /** In minutes. Without them the user isn't asked for a duration. */
  durations?: readonly number[];
};

/**
 * Shared by all massages.
 */
const DURATIONS = [60, 90, 120];

/**
 * The order here is the order on the page, since `servicesOf` only filters.
 */
export const SALON_SERVICES: SalonService[] = [
  ...MASSAGES.map((massage) => ({ ...massage, category: 'spa_massage' as const, durations: DURATIONS })),
  ...OTHERS,
];

/**
 * For example, `spa_massage` gives the six massages, each with durations, and `nails` gives six
 * services without.
 */
export const servicesOf = (category: SalonCategory) =>
  SALON_SERVICES.filter((service) => service.category === category);
