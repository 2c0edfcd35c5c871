import { randomBytes } from 'node:crypto';
import { sumOf } from '../rules/cartTotals';
import { unitPrice } from '../rules/unitPrice';
import type { User } from './accounts';
import type { Addon, Coupon, Package } from './catalogue/types';
import type { World } from './world';

export type CartLine = {
  packageId: number;
  count: number;
  isSelected: boolean;
  branchId: number | null;
  addonIds: number[];
};

type LostAddons = { packageId: number; addons: Addon[] };

export type Cart = {
  id: number;
  slug: string;
  /** A user, or the phone of a guest. An agent's offer is open to anyone with its link. */
  owner: { userId: number } | { deviceId: string } | 'link';
  couponId: number | null;
  lines: CartLine[];
  /** Chosen add-ons that were withdrawn, until the user has reacted to it. */
  lostAddons: LostAddons[];
  /** An order was made since the cart was last fetched. */
  isOrdered?: boolean;
  /** The answer when the cart was last fetched. */
  lastAnswer?: string;
};

export const newSlug = () => randomBytes(6).toString('hex');

const line = (packageId: number): CartLine => ({
  packageId,
  count: 1,
  isSelected: true,
  branchId: null,
  addonIds: [],
});

export const createCarts = (): Cart[] => [
  { id: 1, slug: 'agent-offer', owner: 'link', couponId: null, lines: [line(200801)], lostAddons: [] },
];

export const addCart = ({ carts }: World, owner: Cart['owner']): Cart => {
  const cart: Cart = {
    id: Math.max(0, ...carts.map(({ id }) => id)) + 1,
    slug: newSlug(),
    owner,
    couponId: null,
    lines: [],
    lostAddons: [],
  };
  carts.push(cart);
  return cart;
};

const isOwnedBy = ({ owner }: Cart, userId: number | undefined, deviceId: string | undefined) => {
  if (owner === 'link') return true;
  return 'userId' in owner ? owner.userId === userId : owner.deviceId === deviceId;
};

/** Finds a cart only for its owner. */
export const findCart = ({ carts }: World, slug: string, user: User | undefined, deviceId: string | undefined) =>
  carts.find((cart) => cart.slug === slug && isOwnedBy(cart, user?.id, deviceId));

/** The current cart of a user, or of a guest's phone. It must contain a package. */
export const findOpenCart = ({ carts }: World, user: User | undefined, deviceId: string | undefined) =>
  carts.findLast(
    (cart) => cart.owner !== 'link' && cart.lines.length > 0 && isOwnedBy(cart, user?.id, user ? undefined : deviceId),
  );

export const getOrCreateCart = (world: World, user: User) =>
  findOpenCart(world, user, undefined) ?? addCart(world, { userId: user.id });

export const addUnit = (cart: Cart, packageId: number) => {
  const known = cart.lines.find((candidate) => candidate.packageId === packageId);
  if (known) known.count += 1;
  else cart.lines.push(line(packageId));
};

const removeLine = (cart: Cart, packageId: number) => {
  cart.lines = cart.lines.filter((candidate) => candidate.packageId !== packageId);
  cart.lostAddons = cart.lostAddons.filter((lost) => lost.packageId !== packageId);
};

export const removeUnit = (cart: Cart, from: CartLine) => {
  from.count -= 1;
  if (from.count <= 0) removeLine(cart, from.packageId);
};

/**
 * Moves a guest's items to the member's cart, where they replace the lines of the same packages. Older lines are unticked, so
 * that nobody pays for more than they have just seen.
 */
export const mergeCarts = ({ carts }: World, guest: Cart, member: Cart) => {
  const packageIds = guest.lines.map(({ packageId }) => packageId);
  const older = member.lines.filter(({ packageId }) => !packageIds.includes(packageId));
  const isBuying = guest.lines.some(({ isSelected }) => isSelected);
  member.lines = [
    ...structuredClone(guest.lines),
    ...older.map((kept) => (isBuying ? { ...kept, isSelected: false } : kept)),
  ];
  member.lostAddons = [
    ...guest.lostAddons,
    ...member.lostAddons.filter(({ packageId }) => !packageIds.includes(packageId)),
  ];
  member.slug = newSlug();
  if (guest.owner !== 'link') carts.splice(carts.indexOf(guest), 1);
};

export const addonsOf = ({ addonGroups }: Package): Addon[] => addonGroups.flatMap(({ addons }) => addons);

/** The lines with their prices. Packages that are no longer in the catalogue are left out. */
export const pricedLines = ({ catalogue }: World, cart: Cart) =>
  cart.lines.flatMap((bought) => {
    const pkg = catalogue.packages.find(({ id }) => id === bought.packageId);
    if (!pkg) return [];
    const addons = addonsOf(pkg).filter(({ id }) => bought.addonIds.includes(id));
    const { count, isSelected } = bought;
    return [
      {
        line: bought,
        pkg,
        addons,
        unit: unitPrice(pkg, addons),
        count,
        selected: isSelected,
        visible: pkg.isVisible,
      },
    ];
  });

export type CartPricedLine = ReturnType<typeof pricedLines>[number];

/** The price of those cart lines to which the coupon applies. */
export const spendingFor = ({ brandIds }: Coupon, lines: CartPricedLine[]) =>
  sumOf(brandIds ? lines.filter(({ pkg }) => brandIds.includes(pkg.brandId)) : lines, 'card');

/**
 * Withdraws an add-on. Users who have chosen it have to choose again. If the package has no add-on left, it is removed from their
 * carts.
 */
export const withdrawAddon = ({ catalogue, carts }: World, packageId: number, addonId: number) => {
  const pkg = catalogue.packages.find(({ id }) => id === packageId);
  const addon = pkg && addonsOf(pkg).find(({ id }) => id === addonId);
  if (!pkg || !addon) return false;
  pkg.addonGroups = pkg.addonGroups
    .map((group) => ({ ...group, addons: group.addons.filter(({ id }) => id !== addonId) }))
    .filter(({ addons }) => addons.length > 0);

  for (const cart of carts) {
    const bought = cart.lines.find((candidate) => candidate.packageId === packageId);
    if (!bought) continue;
    const known = cart.lostAddons.find((lost) => lost.packageId === packageId);
    const isChosen = bought.addonIds.includes(addonId);
    bought.addonIds = bought.addonIds.filter((id) => id !== addonId);
    if (isChosen && known) known.addons.push(addon);
    else if (isChosen) cart.lostAddons.push({ packageId, addons: [addon] });
    const hasNoneLeft = pkg.addonGroups.length === 0 && (isChosen || known);
    if (hasNoneLeft) cart.lines = cart.lines.filter((candidate) => candidate !== bought);
  }
  return true;
};
