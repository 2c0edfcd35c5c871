import { toString as drawQrCode } from 'qrcode';
import { html, ok } from '../http/responses';
import { route } from '../http/router';
import type { Order } from '../world/orders';
import type { World } from '../world/world';
import { bankPage } from './bankPage';
import { gatewayPage } from './gatewayPage';

const APP = { th: 'korvelle://', id: 'tavoro-id://' };

const findOrder = ({ orders }: World, slug: string) => orders.find((order) => order.slug === slug);

const returnLink = ({ country }: World, { slug, bill }: Order) =>
  `${APP[country]}${bill ? 'offline_payment' : 'payment'}/details/${slug}/inprogress`;

const gone = () => html('<!doctype html><title>Payment</title><p>This payment does not exist.</p>', 404);

export const gatewayRoutes = [
  /** The gateway's page leads to the bank's ("?bank=paid"). Only what the bank confirms is paid. */
  route('GET', '/gateway/:slug', async ({ world, params, url }) => {
    const order = findOrder(world, params.slug);
    if (!order) return gone();
    const outcome = url.searchParams.get('bank');
    if (outcome) {
      return bankPage({
        answerPath: `/gateway/${order.slug}/${encodeURIComponent(outcome)}`,
        takes: world.bank.takes,
        returnLink: returnLink(world, order),
        language: world.country,
      });
    }
    const { slug, amount, mode, status, press } = order;
    return gatewayPage({
      slug,
      amount,
      isSettled: status !== 'initiated' || press !== null,
      qrCode: mode === 'qr_code' ? await drawQrCode(`tavoro:${slug}:${amount}`, { type: 'svg', margin: 0 }) : null,
      returnLink: returnLink(world, order),
      language: world.country,
    });
  }),

  /** Only the first answer counts. */
  route('POST', '/gateway/:slug/:outcome', ({ world, params }) => {
    const order = findOrder(world, params.slug);
    if (!order) return gone();
    const outcome = (['paid', 'cancelled'] as const).find((one) => one === params.outcome) ?? 'declined';
    order.press ??= { outcome, at: world.clock.now(), reads: 0 };
    return ok();
  }),
];
