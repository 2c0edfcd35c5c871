import type { CouponValue } from '../../rules/couponDiscount';
import type { AddonPrice, PackagePrice } from '../../rules/unitPrice';
import type { LocalText } from '../LocalText';
import type { Position } from '../position';

/** A category page of the shop, such as "Dental". Its tags determine which packages it contains. */
export type ShoppingPage = {
  id: number;
  /** Its path on the shop's website. The app also selects pictures by it. */
  slug: string;
  name: LocalText;
  groups: { id: number; name: LocalText; parts: { id: number; name: LocalText; tagIds: number[] }[] }[];
};

export type CategoryTag = { id: number; name: LocalText; color: string; pageId: number; scene: Scene };

/** The motif of a generated picture. */
export type Scene =
  'tooth' | 'smile' | 'face' | 'bottle' | 'heart' | 'shield' | 'hospital' | 'eye' | 'leaf' | 'body' | 'laser' | 'waist';

export type Brand = {
  id: number;
  slug: string;
  name: LocalText;
  about: LocalText;
  /** The brand's own colour, in which its pictures are drawn. */
  color: string;
  optionIds: number[];
  /** The rank among the best sellers. */
  topSeller: number | null;
  isPartner: boolean;
};

export type BrandOption = { id: number; type: string; name: LocalText };

export type Branch = Position & {
  id: number;
  brandId: number;
  name: LocalText;
  address: LocalText | null;
  districtId: number;
  /** The station within walking distance. */
  stationId: number | null;
  hours: LocalText | null;
  /** Walk-in coupons are valid for bills at this branch. */
  takesWalkInCoupons: boolean;
};

type VisualType = 'Regular' | 'QX care' | 'Campaign' | 'Exclusive' | 'One Price';

/**
 * How a package can be bought:
 * - cart: in the cart
 * - qr: in the cart, and cheaper by QR code
 * - cart_or_agent: in the cart, or cheaper from the shop's agent
 * - agent: only from the agent
 * - agent_or_qr: from the agent, or at once by QR code
 */
type Buying = 'cart' | 'qr' | 'cart_or_agent' | 'agent' | 'agent_or_qr';

export type Addon = AddonPrice & { id: number; name: LocalText; description: LocalText | null };

export type AddonGroup = {
  id: number;
  title: LocalText;
  isRequired: boolean;
  selection: 'single' | 'multiple';
  addons: Addon[];
};

export type Campaign = { id: number; name: LocalText; endsAt: Date | null; stockLeft: number | null };

export type ServiceStep = {
  kind: 'appointment' | 'payment';
  label: LocalText;
  description: LocalText | null;
  price: number | null;
};

/** One treatment of one brand. Its prices are explained in `rules/unitPrice`. */
export type Package = PackagePrice & {
  id: number;
  brandId: number;
  /** Empty if the package needs no branch. */
  branchIds: number[];
  tagId: number;
  treatment: string;
  name: LocalText;
  about: LocalText;
  includes: LocalText[];
  unit: LocalText | null;
  isStartingPrice: boolean;
  /** The estimated lowest and highest price of a surgery. */
  surgeryPrices: [number, number] | null;
  visualType: VisualType;
  buying: Buying;
  /** False: shown, but not for sale now. */
  isVisible: boolean;
  hasPicture: boolean;
  campaign: Campaign | null;
  couponLabel: LocalText | null;
  freebie: LocalText | null;
  labels: LocalText[];
  topSeller: number | null;
  addonGroups: AddonGroup[];
  needsAddon: boolean;
  steps: ServiceStep[];
};

export type Review = {
  id: number;
  packageId: number;
  firstName: string;
  lastName: string;
  body: LocalText;
  rate: number;
  upvotes: number;
  createdAt: Date;
  hasPhoto: boolean;
};

export type Question = {
  id: number;
  packageId: number;
  text: LocalText;
  answer: LocalText;
  user: string | null;
  createdAt: Date;
  answeredAt: Date;
};

export type Article = {
  id: number;
  slug: string;
  title: LocalText;
  paragraphs: LocalText[];
  pageId: number;
  scene: Scene;
};

/** A coupon. The accounts know who has collected and used it. */
export type Coupon = CouponValue & {
  id: number;
  name: LocalText;
  /** The coupon is for bills at a branch, not for the cart. */
  isOffline: boolean;
  /** Null: every brand. */
  brandIds: number[] | null;
  promocode: string | null;
  startsAt: Date;
  endsAt: Date;
  usesPerPerson: number;
};

export type Target = { type: 'Brand' | 'Package' | 'ShoppingPage' | 'CategoryTag' | 'MobileWidget'; id: number };

export type Banner = {
  id: number;
  title: LocalText;
  note: LocalText;
  color: string;
  scene: Scene;
  /** A page of the app, or the slug of a page of the site. */
  opens: Target | string;
};

export type HighlightSection = {
  id: number;
  name: LocalText;
  description: LocalText | null;
  /** HTML, shown before the products. */
  introduction: LocalText | null;
  hasPicture: boolean;
  packageIds: number[];
};

/** A campaign page. */
export type Highlight = {
  id: number;
  title: LocalText;
  /** The slug of a web page that is shown instead of all the rest. It may have a query and a fragment. */
  webPage: string | null;
  subheader: LocalText;
  description: LocalText;
  price: number | null;
  /** Light, regular and dark. */
  colors: [string, string, string];
  scene: Scene;
  /** Shown beside the app's logo, above the selling points. */
  promise: LocalText | null;
  sellingPoints: LocalText[];
  hasIntroduction: boolean;
  sections: HighlightSection[];
};
