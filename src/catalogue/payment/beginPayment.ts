import { readCartAgain } from '@/api/cart/onCartEdited';
import { apiClient } from '@/api/client/apiClient';
import { findOrder } from '@/api/orders/findOrder';
import { giveUpPayment, readLastPayment } from '@/api/orders/ownPayments';
import { beforeOrder, isSameSum, type Wanted } from '@/api/orders/payments';
import { noteOrder, readOrder } from '@/api/orders/readOrder';
import { queryClient } from '@/api/queryClient';
import { whileHere } from '@/api/session/asker';
import { getAuthSession } from '@/api/session/authSession';
import { billKey } from '@/api/walkIn/bill';
import { addOneSignalOutcomeByName } from '@/base/analytics/oneSignalOutcomes';
import { i18n } from '@/base/texts/i18n';
import { haptics } from '@/elements/haptics';
import type { Visit } from '@/elements/visit/createVisit';
import { tellCheckout } from '@/events/checkoutEvents';
import { showAlert } from '@/platform/alerts/showAlert';
import { reportError } from '@/platform/errorReports/reportError';
import { writeMoney } from '../useCurrencyLabel';

/** One made of what costs nothing is paid at once. Those that wait for their payment are in no list. */
const send = ({ purpose, mode }: Wanted) => {
  const written = {
    about: i18n.t('writes.order'),
    isWhole: ({ data }: Awaited<ReturnType<typeof readOrder>>) => data?.attributes?.slug,
  };
  if ('cart' in purpose) {
    const { cart } = purpose;
    return apiClient.post('/api/v3/orders', undefined, {
      queries: { cart_url: cart, payment_mode: mode },
      findDone: () => findOrder(({ cart_slug, amount }) => cart_slug === cart && amount === 0),
      ...written,
    });
  }
  const { bill: id } = purpose;
  return apiClient.post('/api/v3/offline_payments/:id/orders', undefined, {
    params: { id },
    findDone: () => findOrder(({ offline_payment_id }) => offline_payment_id === id),
    ...written,
  });
};

const order = async (wanted: Wanted) => {
  const { id: owner } = getAuthSession();
  const answer = await whileHere(() => send(wanted));
  const { slug, amount } = answer.data.attributes;
  await noteOrder('ordered', answer, { ...wanted, owner, slug });
  if ('cart' in wanted.purpose) {
    haptics.success();
    tellCheckout({ response: answer });
    addOneSignalOutcomeByName({ name: 'initiated_checkout' });
  }
  return { slug, amount };
};

/** The last payment for the same thing, as the marketplace has it now. */
const askAboutLast = async ({ purpose }: Wanted) => {
  const last = await readLastPayment(purpose);
  if (!last || last.state === 'paid') return last;
  await readOrder(last.slug).catch(reportError);
  return readLastPayment(purpose);
};

const NO = { already_paid: 'buttons.not_paid_yet', price_changed: 'buttons.later' } as const;

/** Whether they want to see the payment that is there. Who has gone doesn't. */
const wantsToSee = (why: keyof typeof NO, sum: number | undefined, visit: Visit) =>
  new Promise<boolean>((answer) => {
    visit.signal.addEventListener('abort', () => answer(false));
    const message = i18n.t(`texts.${why}_message`, { amount: writeMoney(sum, i18n.locale) });
    visit.goOn(() =>
      showAlert(i18n.t(`texts.${why}`), message, [
        { text: i18n.t(NO[why]), style: 'cancel', onPress: () => answer(false) },
        { text: i18n.t('buttons.see_payment'), onPress: () => answer(true) },
      ]),
    );
  });

const readPriceAgain = ({ purpose }: Wanted) => {
  if ('cart' in purpose) readCartAgain();
  else queryClient.invalidateQueries({ queryKey: billKey(purpose.bill) });
};

/**
 * Nothing else orders anything. Answers the order whose payment is to be shown, if any: what was begun for the same thing
 * is asked about first and gone on with, so that nobody pays twice, and whoever is asked for another sum than they saw
 * hears that before they pay.
 */
export const beginPayment = async (wanted: Wanted, visit: Visit): Promise<string | undefined> => {
  const last = await askAboutLast(wanted);
  if (last) {
    const next = beforeOrder(last, wanted, Date.now());
    if (next === 'see') return last.slug;
    if (next === 'ask') {
      const isWanted = await wantsToSee('already_paid', last.sum, visit);
      // The bank was faster than they, and they have heard it.
      if ((await readLastPayment(wanted.purpose))?.state === 'paid') return undefined;
      if (isWanted) return last.slug;
    }
    visit.check();
    await giveUpPayment(last.slug);
  }
  const { slug, amount } = await order(wanted);
  if (isSameSum(amount, wanted.sum)) return slug;
  readPriceAgain(wanted);
  return (await wantsToSee('price_changed', amount, visit)) ? slug : undefined;
};
