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
  /** The gateway's endpoint for the bank's answer. */
  answerPath: string;
  /** How long the bank takes, in milliseconds. */
  takes: number;
  returnLink: string;
  language: string;
};

/** The page of a bank, which confirms the payment and then returns to the app. */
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
