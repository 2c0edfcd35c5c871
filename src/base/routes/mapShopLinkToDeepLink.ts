import { reportError } from '@/platform/errorReports/reportError';
import { LINKING_PREFIX, SHOP_DOMAIN } from '../config';

/** The record that a URL of the shop's website shows, according to the marketplace. */
export type ShopLinkTarget = { id: number | string; type?: string | null };

/** Types whose route has another name. All other types are route names. */
const PATHS: Record<string, (id: ShopLinkTarget['id']) => string> = {
  package: (id) => `product/details/${id}`,
  shopping_page: (id) => `category/details/${id}`,
  category_tag: (id) => `category/details/${id}/true`,
};

const encoded = (address: string) => {
  try {
    return encodeURIComponent(address);
  } catch (error) {
    reportError(error, { unless: 'URIError' });
    return '';
  }
};

const pathOf = (target?: ShopLinkTarget, address = '') => {
  if (address.includes(`${SHOP_DOMAIN}/blog`)) return `tab_home/${encoded(address)}`;
  if (address.includes(`${SHOP_DOMAIN}/brands`)) return 'tab_categories';
  if (!target?.type || target.id === 'not_found') return 'tab_home';
  const { id, type } = target;
  // The campaign page takes over the query parameters of this URL.
  if (type === 'highlight') return [`highlight/details/${id}`, encoded(address)].filter(Boolean).join('/');
  return PATHS[type]?.(id) ?? `${type}/details/${id}`;
};

/** The app link for an address of the shop site. */
export const mapShopLinkToDeepLink = (target?: ShopLinkTarget, address?: string) =>
  `${LINKING_PREFIX}${pathOf(target, address)}`;
