import type { LocalText } from '../world/LocalText';
import { text } from '../world/LocalText';

const LANGUAGES = ['en', 'th', 'id'] as const;

const escaped = (value: string) =>
  value.replace(/[&<>"]/g, (sign) => ({ '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' })[sign] ?? sign);

/** A text in all languages; the page shows the one that the app speaks. */
const say = (words: LocalText) =>
  LANGUAGES.map((language) => `<span lang="${language}">${escaped(words[language])}</span>`).join('');

const TEXTS = {
  secure: text('Secure payment', 'ชำระเงินอย่างปลอดภัย', 'Pembayaran aman'),
  order: text('Order', 'คำสั่งซื้อ', 'Pesanan'),
  amount: text('Amount to pay', 'ยอดที่ต้องชำระ', 'Jumlah yang dibayar'),
  baht: text('baht', 'บาท', 'baht'),
  card: text('Card', 'บัตร', 'Kartu'),
  expires: text('Valid until', 'หมดอายุ', 'Berlaku sampai'),
  scan: text(
    'Scan with your banking app, or pay here.',
    'สแกนด้วยแอปธนาคาร หรือกดชำระที่นี่',
    'Pindai dengan aplikasi bank, atau bayar di sini.',
  ),
  pay: text('Pay', 'ชำระเงิน', 'Bayar'),
  decline: text('Decline', 'ให้ธนาคารปฏิเสธ', 'Tolak'),
  cancel: text('Cancel', 'ยกเลิก', 'Batal'),
  working: text('One moment, please', 'กรุณารอสักครู่', 'Mohon tunggu'),
  settled: text('This payment is finished.', 'รายการนี้เสร็จสิ้นแล้ว', 'Pembayaran ini sudah selesai.'),
  back: text('Back to the app', 'กลับไปที่แอป', 'Kembali ke aplikasi'),
  note: text(
    'A practice payment: no money moves. “Decline” plays a bank that says no.',
    'การชำระเงินจำลอง ไม่มีการตัดเงินจริง',
    'Pembayaran latihan: tidak ada uang yang berpindah.',
  ),
};

const style = `
  * { box-sizing: border-box; margin: 0 }
  body { font: 16px/1.45 "Noto Sans Thai", system-ui, sans-serif; color: #1d2b36; background: #f3f6f8; padding: 16px }
  [lang]:not(html, :lang(en)) { display: none }
  html:lang(th) span:lang(en), html:lang(id) span:lang(en) { display: none }
  html:lang(th) span:lang(th), html:lang(id) span:lang(id) { display: inline }
  main { max-width: 420px; margin: 0 auto; display: grid; gap: 12px }
  header { display: flex; gap: 8px; align-items: center; color: #4b6272; font-size: 14px }
  section { background: #fff; border-radius: 12px; padding: 16px; box-shadow: 0 1px 3px #0b2a4014 }
  .amount { font-size: 32px; font-weight: 700; letter-spacing: -.5px }
  .amount small { font-size: 16px; font-weight: 500 }
  .muted { color: #5f7483; font-size: 14px }
  .card { display: flex; justify-content: space-between; background: linear-gradient(120deg, #14517a, #2a86b8); color: #fff; border-radius: 12px; padding: 16px; font-size: 14px }
  .card b { display: block; font-size: 17px; letter-spacing: 1px; margin-top: 18px }
  .qr { text-align: center }
  .qr svg { width: 168px; height: 168px; display: block; margin: 0 auto 8px }
  button, .button { display: block; width: 100%; min-height: 48px; border: 0; border-radius: 24px; font: inherit; font-weight: 600; cursor: pointer; text-align: center; padding: 12px; text-decoration: none }
  button:disabled { opacity: .5; cursor: default }
  .pay, .button { background: #12766f; color: #fff }
  .decline { background: #e6eef0; color: #1d2b36 }
  .cancel { background: none; color: #4b6272 }
  #working { display: none; text-align: center }
  .isWorking #working { display: block }
`;

/** The language is the app's, whose storage the page shares; elsewhere it is the phone's. */
const speak = (fallback: string) => `
  const spoken = [localStorage.getItem('lang'), navigator.language.slice(0, 2), '${fallback}'];
  document.documentElement.lang = spoken.find((lang) => ['en', 'th', 'id'].includes(lang));
`;

const press = (link: string) => `
  addEventListener('click', async ({ target }) => {
    const button = target.closest('button');
    if (!button) return;
    document.body.className = 'isWorking';
    for (const other of document.querySelectorAll('button')) other.disabled = true;
    await fetch(location.pathname + '/' + button.dataset.outcome, { method: 'POST' });
    location.href = ${JSON.stringify(link)};
  });
`;

export type GatewayOrder = {
  slug: string;
  amount: number;
  isSettled: boolean;
  /** The drawing of the QR code; a card is charged without one. */
  qrCode: string | null;
  /** Where the app goes on. */
  returnLink: string;
  language: string;
};

const card = `
  <div class="card">
    <div>${say(TEXTS.card)}<b>•••• •••• •••• 0042</b></div>
    <div>${say(TEXTS.expires)}<b>12/29</b></div>
  </div>`;

const buttons = `
  <button class="pay" data-outcome="paid">${say(TEXTS.pay)}</button>
  <button class="decline" data-outcome="declined">${say(TEXTS.decline)}</button>
  <button class="cancel" data-outcome="cancelled">${say(TEXTS.cancel)}</button>
  <p id="working" class="muted" role="status">${say(TEXTS.working)}</p>
  <p class="muted">${say(TEXTS.note)}</p>`;

/** The payment gateway's page for one order. */
export const gatewayPage = ({ slug, amount, isSettled, qrCode, returnLink, language }: GatewayOrder) => `<!doctype html>
<html lang="${language}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Payment</title>
<style>${style}</style>
<script>${speak(language)}</script>
<main>
  <header><svg width="16" height="16" viewBox="0 0 16 16" fill="none" stroke="currentColor" stroke-width="1.6" aria-hidden="true"><rect x="3" y="7" width="10" height="7" rx="1.5"/><path d="M5 7V5a3 3 0 0 1 6 0v2"/></svg>${say(TEXTS.secure)}</header>
  <section>
    <p class="muted">${say(TEXTS.amount)}</p>
    <p class="amount">${amount.toLocaleString('en', { minimumFractionDigits: 2 })} <small>${say(TEXTS.baht)}</small></p>
    <p class="muted">Tavoro · ${say(TEXTS.order)} ${escaped(slug)}</p>
  </section>
  ${qrCode ? `<section class="qr">${qrCode}<p class="muted">${say(TEXTS.scan)}</p></section>` : card}
  ${isSettled ? `<p>${say(TEXTS.settled)}</p><a class="button" href="${returnLink}">${say(TEXTS.back)}</a>` : buttons}
</main>
<script>${press(returnLink)}</script>
</html>`;
