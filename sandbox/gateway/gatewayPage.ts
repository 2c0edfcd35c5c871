import { languageScript, languageStyle, localizedHtml } from '../http/localizedHtml';
import { page } from '../http/page';
import { text } from '../world/LocalText';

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

const style = `${languageStyle}
  body { background: #f3f6f8; padding: 16px }
  main { display: grid; gap: 12px }
  header { display: flex; gap: 8px; align-items: center; color: #4b6272; font-size: 14px }
  section { background: #fff; border-radius: 12px; padding: 16px; box-shadow: 0 1px 3px #0b2a4014 }
  .amount { font-size: 32px; font-weight: 700 }
  .amount small { font-size: 16px; font-weight: 400 }
  .muted { color: #5f7483; font-size: 14px }
  .card { display: flex; justify-content: space-between; border-radius: 12px; padding: 16px; font-size: 14px }
  .card { background: linear-gradient(120deg, #14517a, #2a86b8); color: #fff }
  .card b { display: block; font-size: 17px; letter-spacing: 1px; margin-top: 12px }
  .qr { text-align: center }
  .qr svg { width: 150px; height: 150px; display: block; margin: 0 auto 8px }
  button, .button { min-height: 48px; border: 0; border-radius: 24px; padding: 12px; font-weight: 600 }
  .button { text-align: center; text-decoration: none }
  button:disabled { opacity: .5 }
  .pay, .button { background: #12766f; color: #fff }
  .decline { background: #e1ebee; color: #1d2b36 }
  .cancel { background: none; color: #4b6272 }
  .others { display: grid; grid-template-columns: 1fr 1fr; gap: 12px }
  #working { display: none; text-align: center }
  .isWorking #working { display: block }
`;

/** The bank decides about a payment, unless the user cancels it here. */
const press = (slug: string, link: string) => `
  addEventListener('click', async ({ target }) => {
    const button = target.closest('button');
    if (!button) return;
    document.body.className = 'isWorking';
    for (const other of document.querySelectorAll('button')) other.disabled = true;
    const { outcome } = button.dataset;
    if (outcome === 'cancelled') await fetch('/gateway/${slug}/cancelled', { method: 'POST' });
    location.href = outcome === 'cancelled' ? ${JSON.stringify(link)} : '?bank=' + outcome;
  });
`;

type GatewayOrder = {
  slug: string;
  amount: number;
  isSettled: boolean;
  /** The QR code as SVG, or `null` for a payment by card. */
  qrCode: string | null;
  /** The app link to which the page returns. */
  returnLink: string;
  language: string;
};

const card = `
  <div class="card">
    <div>${localizedHtml(TEXTS.card)}<b>•••• •••• •••• 0042</b></div>
    <div>${localizedHtml(TEXTS.expires)}<b>12/29</b></div>
  </div>`;

const buttons = `
  <button class="pay" data-outcome="paid">${localizedHtml(TEXTS.pay)}</button>
  <div class="others">
    <button class="decline" data-outcome="declined">${localizedHtml(TEXTS.decline)}</button>
    <button class="cancel" data-outcome="cancelled">${localizedHtml(TEXTS.cancel)}</button>
  </div>
  <p id="working" class="muted" role="status">${localizedHtml(TEXTS.working)}</p>
  <p class="muted">${localizedHtml(TEXTS.note)}</p>`;

const lock = `
  <svg width="16" height="16" viewBox="0 0 16 16" fill="none" stroke="currentColor" stroke-width="1.6" aria-hidden="true">
    <rect x="3" y="7" width="10" height="7" rx="1.5"/><path d="M5 7V5a3 3 0 0 1 6 0v2"/>
  </svg>`;

/** The payment gateway's page for one order. */
export const gatewayPage = ({ slug, amount, isSettled, qrCode, returnLink, language }: GatewayOrder) =>
  page({
    title: 'Payment',
    language,
    style,
    body: `
${languageScript(language)}
<main>
  <header>${lock}${localizedHtml(TEXTS.secure)}</header>
  <section>
    <p class="muted">${localizedHtml(TEXTS.amount)}</p>
    <p class="amount">${amount.toLocaleString('en', { minimumFractionDigits: 2 })} <small>${localizedHtml(TEXTS.baht)}</small></p>
    <p class="muted">Tavoro · ${localizedHtml(TEXTS.order)} ${slug}</p>
  </section>
  ${qrCode ? `<section class="qr">${qrCode}<p class="muted">${localizedHtml(TEXTS.scan)}</p></section>` : card}
  ${isSettled ? `<p>${localizedHtml(TEXTS.settled)}</p><a class="button" href="${returnLink}">${localizedHtml(TEXTS.back)}</a>` : buttons}
</main>
<script>${press(slug, returnLink)}</script>`,
  });
