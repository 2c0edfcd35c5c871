import { page } from '../http/page';
import { html } from '../http/responses';
import { route } from '../http/router';
import { createView } from '../marketplace/view';
import { text } from '../world/LocalText';

const TEXTS = {
  title: text('Order confirmation', 'ใบยืนยันคำสั่งซื้อ', 'Konfirmasi pesanan'),
  paid: text('Total paid', 'ยอดชำระทั้งหมด', 'Total dibayar'),
  coupon: text('Coupon, taken off above', 'คูปอง (หักแล้ว)', 'Kupon, sudah dipotong'),
};

const style = `
  body { padding: 24px }
  h1 { font-size: 22px }
  table { width: 100%; border-collapse: collapse; margin-top: 16px }
  td { padding: 10px 0; border-top: 1px solid #dde5ea; vertical-align: top }
  td + td { text-align: right; white-space: nowrap; padding-left: 12px }
  tr:last-child { font-weight: 700 }
`;

const row = (label: string, amount: number) =>
  `<tr><td>${label}</td><td>${amount.toLocaleString('en', { minimumFractionDigits: 2 })}</td></tr>`;

/** The document that the user gets for a purchase. */
export const orderDocumentRoutes = [
  route('GET', '/documents/orders/:slug', ({ world, params, url }) => {
    const order = world.orders.find(({ slug, status }) => slug === params.slug && status === 'complete');
    if (!order) return html('<p>404</p>', 404);
    const view = createView(world, url);
    return page({
      title: order.slug,
      language: world.country,
      style,
      body: `
        <h1>${view.text(TEXTS.title)}</h1>
        <p>${order.slug} · ${view.date(order.createdAt)}</p>
        <table>
          ${order.items.map(({ pkg, price }) => row(view.text(pkg.name), price)).join('')}
          ${order.coupon ? row(view.text(TEXTS.coupon), order.coupon.discount) : ''}
          ${row(view.text(TEXTS.paid), order.amount)}
        </table>`,
    });
  }),
];
