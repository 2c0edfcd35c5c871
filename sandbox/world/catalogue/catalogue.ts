import { text } from '../LocalText';
import { articles } from './articles';
import { branches } from './branches';
import { brandOptions } from './brandOptions';
import { brands } from './brands';
import { categoryTags, shoppingPages } from './categories';
import { createCoupons } from './coupons';
import { highlights } from './highlights';
import { type Offer, offers } from './offers';
import { questionsOf } from './questions';
import { reviewsOf } from './reviews';
import { treatments } from './treatments/treatments';
import type { Campaign, Package } from './types';

const HOUR = 3_600_000;

const campaignsOf = (now: Date) => {
  const endsIn = (hours: number) => new Date(now.getTime() + hours * HOUR);
  return {
    flash: { id: 1, name: text('Flash deal', 'แฟลชดีล', 'Flash deal'), endsAt: endsIn(29) },
    payday: { id: 2, name: text('Payday prices', 'โปรเงินเดือนออก', 'Promo gajian'), endsAt: endsIn(9 * 24) },
    care_month: { id: 3, name: text('Month of care', 'เดือนแห่งการดูแล', 'Bulan peduli'), endsAt: null },
  } satisfies Record<string, Omit<Campaign, 'stockLeft'>>;
};

const toPackage = (
  brandId: number,
  index: number,
  offer: Offer,
  campaigns: ReturnType<typeof campaignsOf>,
): Package => {
  const { treatment, deal, ...given } = offer;
  const { tagId, name, about, includes } = treatments[treatment];
  const [campaign, stockLeft = null] = deal ?? [];
  return {
    id: brandId * 100 + index + 1,
    brandId,
    branchIds: branches.filter((branch) => branch.brandId === brandId).map(({ id }) => id),
    tagId,
    treatment,
    name,
    about,
    includes,
    unit: null,
    isStartingPrice: false,
    surgeryPrices: null,
    visualType: 'Regular',
    buying: 'cart',
    isVisible: true,
    hasPicture: true,
    campaign: campaign ? { ...campaigns[campaign], stockLeft } : null,
    couponLabel: null,
    freebie: null,
    labels: [],
    topSeller: null,
    addonGroups: [],
    needsAddon: false,
    steps: [],
    ...given,
  };
};

/** Creates the whole catalogue. Tests can change it without affecting the next one. */
export const createCatalogue = (now: Date) => {
  const campaigns = campaignsOf(now);
  const packages = brands.flatMap(({ id }) =>
    (offers[id] ?? []).map((offer, index) => toPackage(id, index, offer, campaigns)),
  );
  return {
    ...structuredClone({ brands, branches, packages }),
    reviews: packages.flatMap((pkg) => reviewsOf(pkg, now)),
    questions: packages.flatMap((pkg) => questionsOf(pkg, now)),
    coupons: createCoupons(now),
    campaigns: Object.values(campaigns),
    shoppingPages,
    categoryTags,
    brandOptions,
    articles,
    highlights,
  };
};
