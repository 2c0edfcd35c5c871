import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { bangkokTime } from '../sandbox/world/bangkok';
import { tap } from './support/finger';
import { journey } from './support/journey';
import type { Sandbox } from './support/sandbox';
import { buttonInFront as button, pullToRefresh, signIn } from './support/steps';

/** A day of the next month: never in the past, and never too soon to be booked. */
const ofNextMonth = (day: number) => {
  const [year = 0, month = 0] = bangkokTime(new Date()).split('-').map(Number);
  return new Date(Date.UTC(year, month, day)).toISOString().slice(0, 10);
};

journey(
  'a member books an appointment, and a refresh keeps what they have entered',
  { lang: 'en', link: 'korvelle://order/list' },
  async ({ page, sandbox, openLink }) => {
    await signIn(page);
    await tap(page.getByRole('button', { name: 'Reserve', exact: true }).first());
    await page.getByText('Please complete previous step').nth(1).waitFor();
    await page.getByText('Where would you like to go?').click();
    await page.getByRole('radio', { name: /สาทร/ }).first().click();

    await page.getByText('When would you like to go?').click();
    await tap(button(page, 'Next month'));
    await tap(button(page, /^12 /));
    await page.getByText('Select 2 dates & times (1/2)').waitFor();
    await tap(button(page, /^14 /), { times: 3, apart: 250 });
    await tap(button(page, /^15 /));
    await page.getByText('Up to 2 dates can be selected, please cancel 1 selected date first').waitFor();
    await page
      .getByRole('radio', { name: /Evening/ })
      .last()
      .click();
    await tap(button(page, 'Confirm'));
    await tap(button(page, 'Use'), { times: 3, apart: 250 });
    assert.equal(await page.getByLabel('First name').inputValue(), 'Mali');
    await page.getByLabel('First name').fill('Malee');
    await page.getByLabel('Phone number').fill('081 234 5678');

    const item = (await sandbox.orders()).at(-1)?.items[0]?.slug ?? '';
    const openNotification = async () => {
      const answer = page.waitForResponse(/\/appointment\b(?!\/new)/);
      await openLink(`korvelle://reservation/details/${item}`);
      await answer;
    };
    await openNotification();
    await sandbox.changeBranch(201, { name: { en: 'Moved', th: 'Moved', id: 'Moved' } });
    await pullToRefresh(page);
    await page.getByText(/Moved/).waitFor();
    await page.getByText(/^12 \w+ Morning \| 14 \w+ Evening$/).waitFor();
    assert.equal(await page.getByLabel('First name').inputValue(), 'Malee');

    await tap(button(page, 'Reserve'));
    assert.equal((await sandbox.requests('reservationItemCreate')).length, 0, 'the questions must be answered first');
    await page.getByLabel(/ทานยา/).fill('None');
    await page.getByLabel(/แพ้ยา/).fill('Cats');
    await sandbox.answerNext('reservationItemCreate', {
      status: 422,
      body: { status: 422, error: 'full', description: 'The clinic is full that day.' },
    });
    await tap(button(page, 'Reserve'));
    await page.getByRole('alertdialog').getByText('The clinic is full that day.').waitFor();
    await page.getByRole('button', { name: 'OK' }).click();
    await sandbox.answerNext('reservationItemCreate', { delay: 500, isAnswerLost: true });
    await tap(button(page, 'Reserve'), { times: 3 });
    await page.getByText('Your request has been submitted').waitFor();

    const sent = await sandbox.requests('reservationItemCreate');
    assert.equal(sent.length, 2);
    const { customer_information_attributes: person, ...body } = (sent[1]?.body ?? {}) as Record<string, unknown>;
    assert.deepEqual(body, {
      location_id: 201,
      primary_date: `${ofNextMonth(12)} 8:00`,
      secondary_date: `${ofNextMonth(14)} 15:00`,
    });
    const { first_name, mobile, question_answers } = person as Record<string, object | string>;
    assert.deepEqual([first_name, mobile], ['Malee', '0812345678']);
    assert.deepEqual(Object.values(question_answers ?? {}), ['None', 'Cats']);

    await page
      .getByRole('button', { name: 'close modal' })
      .last()
      .click({ position: { x: 100, y: 60 } });
    await page.getByText('If you need to change the reservation').waitFor();
    await page.getByText(/^12 \w+ Morning \| 14 \w+ Evening$/).waitFor();
    await tap(page.getByRole('button', { name: 'Back' }).last());
    await page.getByRole('button', { name: 'View reservation', exact: true }).first().waitFor();

    await tap(page.getByRole('button', { name: 'View reservation', exact: true }).first());
    await page.getByText('We are checking these times').waitFor();
    // The clinic's notification leads to the page that is already open.
    await sandbox.setReservation(item, { status: 'confirmed', start: `${ofNextMonth(14)} 15:00` });
    await openNotification();
    await page.getByText(/^14 \w+ 03:00 pm$/).waitFor();
    const download = page.waitForEvent('download');
    await tap(button(page, 'Add to mobile calendar'));
    await download;

    const list = page.waitForResponse(/\/orders\?/);
    await tap(page.getByRole('button', { name: 'Back' }).last());
    await list;
    await page.getByText('Reserved').first().waitFor();
    await sandbox.setReservation(item, { status: 'not_exists' });
    await tap(page.getByRole('button', { name: 'View reservation', exact: true }).first());
    await page.getByText('Where would you like to go?').waitFor();
    await openNotification();
    await page.getByText('Where would you like to go?').waitFor();
  },
);

/** Moves the clocks of the phone and the sandbox to this time of today. */
const setClocks = async (time: string, { page, sandbox }: { page: Page; sandbox: Sandbox }) => {
  const now = new Date(`${bangkokTime(new Date()).slice(0, 10)}T${time}:00+07:00`);
  await sandbox.moveClock(now);
  await page.addInitScript({
    content: `{
      const now = () => performance.timeOrigin + performance.now() + ${now.getTime() - Date.now()};
      window.Date = class extends Date {
        constructor(...parts) {
          super(...(parts.length > 0 ? parts : [now()]));
        }
        static now = now;
      };
    }`,
  });
  await page.reload();
};

journey(
  "a member books a clinic visit with a coupon, and sees only today's remaining times",
  { lang: 'en', link: 'korvelle://combined_coupons_modal/offline' },
  async ({ page, sandbox }) => {
    await setClocks('14:00', { page, sandbox });
    await signIn(page);
    await tap(button(page, 'Claim'));
    await sandbox.answerNext('getOfflineReservationValidateCoupon', { status: 422, body: {} });
    await tap(button(page, 'Yes'));
    await page.getByText('Uh oh!').waitFor();
    await tap(button(page, 'Retry'));

    await page.getByText('Where would you like to go?').click();
    await page.getByRole('radio').first().click();
    await page.getByText('When would you like to go?').click();
    const today = Number(bangkokTime(new Date()).slice(8, 10));
    await tap(button(page, new RegExp(`^${today} `)));
    await page.getByRole('radio', { name: 'Afternoon' }).waitFor();
    assert.deepEqual(await page.getByRole('radio', { name: /\d\d:00/ }).allInnerTexts(), [
      'Afternoon\n13:00-15:00',
      'Evening\n15:00 onwards',
    ]);
    await tap(button(page, 'Next month'));
    await tap(button(page, /^12 /));
    await tap(button(page, 'Confirm'));
    await tap(page.getByRole('radio', { name: 'No', exact: true }));
    await tap(button(page, 'Reserve'), { times: 3 });
    await page.getByText('Your request has been submitted').waitFor();

    const visits = (await sandbox.appointmentRequests()).filter(({ isDeclined }) => !isDeclined);
    assert.equal(visits.length, 1);
    const { allow_feedback, primary_date, secondary_date } = (visits[0]?.details ?? {}) as Record<string, unknown>;
    assert.deepEqual(
      [allow_feedback, primary_date, secondary_date],
      [false, `${bangkokTime(new Date()).slice(0, 10)} 13:00`, `${ofNextMonth(12)} 13:00`],
    );
  },
);
