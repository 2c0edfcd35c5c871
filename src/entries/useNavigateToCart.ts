import { settleCart } from '@/api/cart/settleCart';
import { getAuthSession, useAuthSession } from '@/api/session/authSession';
import { getCartSession, useCartSession } from '@/api/session/cartSession';
import { open } from '@/base/routes/moves';
import { preload } from '@/base/routes/preload';
import { useOneAtATime } from '@/elements/useOneAtATime';
import type { Visit } from '@/elements/visit/createVisit';
import { useVisit } from '@/elements/visit/Place';
import { reportError } from '@/platform/errorReports/reportError';
import { within } from '@/platform/waiting/within';

/** A check that takes longer goes on while the cart's own page shows that it loads. */
const PATIENCE = 2000;

const openCart = async (visit: Visit) => {
  preload('cart');
  if (getAuthSession().isAuthorized) await within(PATIENCE, settleCart()).catch(reportError);
  // biome-ignore lint/plugin: seconds later they may be at something else, and want no cart any more.
  if (visit.isInFront()) open('cart', { screen: 'details', params: { id: getCartSession().id } });
};

/** Opens the cart that the app works on. */
export const useNavigateToCart = () => {
  const cart = useCartSession();
  const person = useAuthSession();
  const visit = useVisit();
  const { run } = useOneAtATime();
  return {
    onPress: async () => {
      if (!cart.isLoading && !person.isLoading) await run(() => openCart(visit));
    },
  };
};
