import assert from 'node:assert/strict';
import { eventually } from './support/eventually';
import { tap } from './support/finger';
import { journey } from './support/journey';
import {
  buttonInFront as button,
  findBoughtTreatment,
  gatewayFrame,
  openedLinks,
  pullToRefresh,
  signIn,
} from './support/steps';
import { switchPageAndReturn } from './support/switchPageAndReturn';

const LIST = { lang: 'en', link: 'korvelle://order/list' };

journey('a member books a massage with the branch by message or phone', LIST, async ({ page, sandbox, openLink }) => {
  await signIn(page);
  await page.getByText('Order & Reserve').waitFor();
  const massage = (await sandbox.orders()).flatMap(({ items }) => items).find(({ packageId }) => packageId === 200701);
  await openLink(`korvelle://order/details/${massage?.slug}`);
  await page.getByText('Please make an appointment').waitFor();
  await tap(button(page, 'Reserve'));
  await page.getByText('Select Branch').waitFor();

  // One branch is contacted through the shop's agents, the other has its own phone number.
  await tap(page.getByRole('radio', { name: /เอกมัย/ }));
  await eventually('a message to the agents opens', async () =>
    (await openedLinks(sandbox)).some((link) =>
      link.endsWith(
        `I would like to make an appointment (Reference number: ${massage?.slug}/5550123467)\n\nSent via Android`,
      ),
    ),
  );
  await tap(page.getByRole('radio', { name: /เมืองเก่า/ }));
  await tap(page.getByRole('link', { name: 'Call 02 555 0161' }));
  await eventually('the branch is called', async () => (await openedLinks(sandbox)).includes('tel:025550161'));

  await sandbox.answerNext('createReservationFeedback', { delay: 500 });
  await tap(page.getByText('Inaccurate feedback'), { times: 3 });
  await page.getByText('Thank you for your feedback. We will fix this ASAP.').waitFor();
  await page.getByText('Contact service provider').waitFor({ state: 'detached' });
  assert.equal((await sandbox.requests('createReservationFeedback')).length, 1);
});

/** The app asks for a rating after the second purchase only. */
const AFTER_TWO_PURCHASES = { ...LIST, stored: { OFFLINE_PURCHASE_COUNT: '2' } };

journey('a member goes through a treatment step by step', AFTER_TWO_PURCHASES, async ({ page, sandbox, openLink }) => {
  await signIn(page);
  await page.getByText('Order & Reserve').waitFor();
  const { slug, payment, visit } = await findBoughtTreatment(sandbox);
  await openLink(`korvelle://order/details/${slug}`);
  await page.getByText('Payment pending: 5,000 baht').waitFor();
  await button(page, 'Pay Now').waitFor();

  // The step is paid on another phone while the payment page is open here: it must not be paid twice.
  await tap(button(page, 'Pay Now'));
  await tap(button(page, 'Pay the bill now'));
  await gatewayFrame(page).getByRole('button', { name: 'Pay' }).waitFor();
  await sandbox.payStep(slug, payment, 5000);
  await switchPageAndReturn({ page, openLink });
  await page.getByText('Successful Payment').waitFor();
  await tap(button(page, 'Back'));
  await page.getByRole('link', { name: 'Payment received: 5,000 baht' }).waitFor();
  await tap(button(page, 'Reserve'));
  await page.getByText('When would you like to go?').waitFor();
  await tap(button(page, 'Back'));

  await sandbox.setReservation(slug, { status: 'confirmed', stepId: visit });
  await pullToRefresh(page);
  const download = page.waitForEvent('download');
  await tap(button(page, /Calendar/), { times: 3 });
  await download;
  await page.getByText('The appointment has been successfully added to your calendar.').waitFor();

  // The marketplace's total doesn't include a new payment at once: until then the button says “See details”.
  await tap(button(page, /^(5,000 baht|See details)$/));
  await tap(page.getByRole('link', { name: /ชำระงวดแรก/ }));
  await page.getByText('Follow your journey').waitFor({ state: 'hidden' });
  await tap(button(page, 'Back'));

  await sandbox.answerNext('skipComplexJourneySteps', { status: 500, body: {} });
  await tap(page.getByText('Skip Steps, Pay Remainder'));
  await page.getByRole('alert').getByText('This didn’t work.').waitFor();
  await sandbox.answerNext('skipComplexJourneySteps', { delay: 600 });
  await tap(page.getByText('Skip Steps, Pay Remainder'), { times: 3 });
  await page.getByText('Skip Steps, Pay Remainder').waitFor({ state: 'hidden' });
  assert.equal((await sandbox.requests('skipComplexJourneySteps')).length, 2);
  await tap(button(page, 'Back'));

  // A user who has left the payment page can still pay the remainder.
  await tap(button(page, 'Pay Now'));
  await page.getByRole('textbox', { name: 'Bill amount' }).fill('1500');
  await tap(button(page, 'Pay the bill now'));
  await gatewayFrame(page).getByRole('button', { name: 'Pay' }).click();
  await page.getByText('Successful Payment').waitFor();
  await tap(button(page, 'Back'));
  await button(page, 'Pay Now').waitFor({ state: 'hidden' });
});
