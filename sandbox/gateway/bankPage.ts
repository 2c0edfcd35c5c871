import { languageScript, languageStyle, localizedHtml } from '../http/localizedHtml';
import { page } from '../http/page';
import { text } from '../world/LocalText';

const CONFIRMING = text(
  'Your bank is confirming the payment',
  'ธนาคารกำลังยืนยันการชำระเงิน',
  'Bank Anda sedang mengonfirmasi pembayaran',
);

const style = `${languageStyle}
  body { display: grid; place-items: center; min-height: 100vh; padding: 24px; background: #fff; text-align: center }`;

type Confirmation = {
  /** Where the gateway hears the bank's word. */
  answerPath: string;
  /** How long the bank takes, in milliseconds. */
  takes: number;
  returnLink: string;
  language: string;
};

/** Where a bank confirms what was entered at the gateway, and then leads back to the app. */
export const bankPage = ({ answerPath, takes, returnLink, language }: Confirmation) =>
  page({
    title: 'Bank',
    language,
    style,
    body: `
${languageScript(language)}
<p role="status">${localizedHtml(CONFIRMING)}</p>
<script>
  setTimeout(async () => {
    await fetch(${JSON.stringify(answerPath)}, { method: 'POST' });
    location.href = ${JSON.stringify(returnLink)};
  }, ${takes});
</script>`,
  });
