import { i18n } from '@/base/texts/i18n';
import { apiClient } from '../client/apiClient';
import { queryClient } from '../queryClient';
import { requireRecord } from '../requireRecord';
import { guestParams } from '../session/guestParams';
import type { CartResponse } from './schemas';

const lineOf = ({ data }: CartResponse, packageId: string) =>
  data.attributes.brands.flatMap(({ packages = [] }) => packages).find(({ id }) => id === packageId)?.attributes;

/** How many units of a package a cart contains. */
export const countOf = (cart: CartResponse, packageId: number) => lineOf(cart, String(packageId))?.count ?? 0;

/** The cart from the query cache, as an open page shows it. */
const getShownCart = (id: string) =>
  queryClient
    .getQueriesData<CartResponse>({ queryKey: ['cart', id] })
    .flatMap(([, cart]) => cart ?? [])
    .at(-1);

/** An answer without slug or brands is treated as lost. */
export const isCompleteCart = ({ data }: CartResponse) => Boolean(data?.attributes?.slug && data.attributes.brands);

export const fetchCart = (id: string) =>
  requireRecord(apiClient.get('/api/v3/carts/:id', { params: { id }, queries: guestParams() }), 'slug', 'brands');

type Params = { id: string; package_id: string };

/** For an edit of one cart line: if its answer is lost, the edit went through if that line has changed. */
export const cartEditRecovery = ({ id, package_id }: Params, before = getShownCart(id)) => {
  const stateOf = (cart: CartResponse) => {
    const { count, selected } = lineOf(cart, package_id) ?? {};
    return `${count} ${selected}`;
  };
  return {
    isComplete: isCompleteCart,
    about: (before && lineOf(before, package_id)?.name) || i18n.t('writes.cart'),
    shown: before && stateOf(before),
    findResult: async () => {
      const cart = await fetchCart(id);
      return before && stateOf(before) !== stateOf(cart) ? cart : undefined;
    },
  };
};
