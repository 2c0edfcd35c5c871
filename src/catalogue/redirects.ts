import type { BannerAttributes, RedirectSchema } from '@/api/catalogue/schemas';
import { openRoute, pushRoute } from '@/base/routes/navigation';

type Move = typeof pushRoute;

/** The route that shows a marketplace record, by the record's type. Other types have no page. */
const PAGES = new Map<string, 'brand' | 'product' | 'category' | 'highlight'>([
  ['Brand', 'brand'],
  ['Package', 'product'],
  ['ShoppingPage', 'category'],
  ['CategoryTag', 'category'],
  ['MobileWidget', 'highlight'],
]);

const follow = (type: string, id: number, move: Move) => {
  const page = PAGES.get(type);
  const params = type === 'CategoryTag' ? { id, category_tag: true } : { id };
  if (page) move(page, { screen: 'details', params });
};

type Card = { id: number; redirect?: RedirectSchema };

const followCard = ({ id, redirect }: Card, ownType: 'Brand' | 'Package' | 'CategoryTag', move: Move) =>
  redirect ? follow(redirect.type, Number(redirect.id), move) : follow(ownType, id, move);

/** Opens a package's page on top of the current one, so that Back returns to it. */
export const pushPackage = (card: Card) => followCard(card, 'Package', pushRoute);

/**
 * Opens a package's page. If another package's page is in front, it changes to this one, and Back doesn't return to the other.
 */
export const openPackage = (card: Card) => followCard(card, 'Package', openRoute);

export const openBrand = (card: Card) => followCard(card, 'Brand', openRoute);

/** Opens the listing of a category tag. */
export const openTag = (card: Card) => followCard(card, 'CategoryTag', openRoute);

type Target = Omit<BannerAttributes, 'image'>;

/** The route that a banner leads to. */
export const pageOf = ({ redirect, target_type }: Target = {}) => PAGES.get(redirect?.type ?? target_type ?? '');

/** Opens a banner's redirect, or else its target, or else its web page. */
export const pushTarget = (item: Target | undefined, { isWebViewFullScreen = false } = {}) => {
  if (!item) return;
  const { redirect, target_id, target_type, link } = item;
  const targetId = Number(target_id);
  if (redirect) follow(redirect.type, Number(redirect.id), pushRoute);
  else if (targetId) follow(target_type ?? '', targetId, pushRoute);
  else if (target_type === 'WebURL' && link) {
    pushRoute(isWebViewFullScreen ? 'web_view_full_screen_modal' : 'web_view_modal', {
      url: link,
      full_screen: isWebViewFullScreen,
    });
  }
};
