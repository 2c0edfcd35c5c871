import type { BannerAttributes, RedirectSchema } from '@/api/catalogue/schemas';
import { open, push } from '@/app/routes/moves';

type Move = typeof push;

/** Leads to the page of a marketplace record. Other kinds than these open nothing. */
const follow = (type: string, id: number, move: Move) => {
  if (type === 'Brand') move('brand', { screen: 'details', params: { id } });
  else if (type === 'Package') move('product', { screen: 'details', params: { id } });
  else if (type === 'ShoppingPage') move('category', { screen: 'details', params: { id } });
  else if (type === 'CategoryTag') move('category', { screen: 'details', params: { id, category_tag: true } });
  else if (type === 'MobileWidget') move('highlight', { screen: 'details', params: { id } });
};

type Card = { id: number; redirect?: RedirectSchema };

const followCard = ({ id, redirect }: Card, ownType: 'Brand' | 'Package', move: Move) =>
  redirect ? follow(redirect.type, Number(redirect.id), move) : follow(ownType, id, move);

/** A package's page on top of the present one, so that Back returns here. */
export const pushPackage = (card: Card) => followCard(card, 'Package', push);

/** A package's page; a product page that is in front shows the package itself. */
export const openPackage = (card: Card) => followCard(card, 'Package', open);

export const openBrand = (card: Card) => followCard(card, 'Brand', open);

type Target = Omit<BannerAttributes, 'image'>;

/** Where a banner leads: its redirect, else its target, else its web page. */
export const pushTarget = (item: Target | null | undefined, { isFullScreen = false } = {}) => {
  if (!item) return;
  const { redirect, target_id, target_type, link } = item;
  const targetId = Number(target_id);
  if (redirect) follow(redirect.type, Number(redirect.id), push);
  else if (targetId) follow(target_type ?? '', targetId, push);
  else if (target_type === 'WebURL' && link) {
    push(isFullScreen ? 'web_view_full_screen_modal' : 'web_view_modal', { url: link, full_screen: isFullScreen });
  }
};
