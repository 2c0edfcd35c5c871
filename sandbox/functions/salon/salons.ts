import type { SalonCategory } from '@/mini-apps/salon/catalogue';

/** A salon. Its deals also contain all `facts`, unchanged. */
export type Salon = {
  id: string;
  name: string;
  address: string;
  /** The distance from the user in degrees, so that there are salons in every town. */
  east: number;
  north: number;
  offers: SalonCategory[];
  /** The usual price of an hour, in baht. */
  hour: number;
  /** The discount of the deal, in percent. */
  off: number;
  facts: Record<string, unknown>;
};

const HOURS = { open: '10:00', close: '20:00', closed: false };
const WEEK = ['monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday', 'sunday'];

export const createSalons = (): Salon[] => [
  {
    id: 's-lotus',
    name: 'Lotus Hands',
    address: '12 Soi Ari 3, Phaya Thai',
    east: 0.004,
    north: 0.003,
    offers: ['spa_massage', 'nails'],
    hour: 800,
    off: 25,
    facts: {
      rating: 4.7,
      reviews_count: 212,
      purchase_count: 388,
      openingHours: '10:00 - 21:00',
      isOpen: true,
      categories: ['spa_massage', 'nails'],
    },
  },
  {
    id: 's-mali',
    name: 'Mali Beauty House',
    address: '88 Rama I Road, Pathum Wan',
    east: -0.008,
    north: 0.005,
    offers: ['spa_massage', 'nails', 'eyelash_eyebrow', 'hair_removal'],
    hour: 700,
    off: 15,
    facts: {
      rate: '4.4',
      reviewCount: 96,
      purchaseCount: 140,
      opening_hours: '10:00 - 20:00',
      is_open: false,
      fullOpeningHours: Object.fromEntries(WEEK.map((day) => [day, { ...HOURS, closed: day === 'monday' }])),
    },
  },
  {
    id: 's-siri',
    name: 'Siri Spa & Nails',
    address: '5 Sukhumvit 39, Watthana',
    east: 0.012,
    north: -0.009,
    offers: ['spa_massage', 'nails', 'eyelash_eyebrow'],
    hour: 900,
    off: 30,
    facts: {
      rating: 4.9,
      review_count: 540,
      purchase_count: 1012,
      openingHours: '11:00 - 22:00',
      isOpen: true,
      categories: ['nails', 'spa_massage', 'eyelash_eyebrow'],
    },
  },
  {
    id: 's-bua',
    name: 'Bua Wellness',
    address: '41 Charoen Krung Road, Bang Rak',
    east: -0.018,
    north: -0.014,
    offers: ['spa_massage', 'hair_removal'],
    hour: 600,
    off: 10,
    facts: { rating: null, reviewCount: 0, openingHours: null },
  },
  {
    id: 's-orchid',
    name: 'Orchid Corner',
    address: '7 Lat Phrao 8, Chatuchak',
    east: 0.021,
    north: 0.024,
    offers: ['eyelash_eyebrow', 'hair_removal'],
    hour: 650,
    off: 20,
    facts: { rating: 4.6, reviews_count: 178, purchase_count: 260, opening_hours: '10:00 - 20:00', is_open: true },
  },
];
