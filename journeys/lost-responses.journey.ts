import assert from 'node:assert/strict';
import { eventually } from './support/eventually';
import { tap } from './support/finger';
import { journey } from './support/journey';
import { startAtPackage } from './support/packagePage';
import { chooseFace } from './support/photo';
import { answerAlert, buttonInFront as button, buyAsGuest, gatewayFrame, payButton, signIn } from './support/steps';

/** The services do their work, but the responses to writes are lost. Pressing again must not do the work twice. */

const EYE_CHECK = 201002;

journey('applies a coupon once, and pays only one order', startAtPackage(EYE_CHECK), async ({ page, sandbox }) => {
  await buyAsGuest(page);
  await page.getByText('See available discount coupons').click();
  await signIn(page);
  await sandbox.loseAnswers(1);
  await page.getByText('Collect and apply code').click();
  await tap(button(page, 'Apply'));
  await page.getByText('Cancel use').waitFor();
  assert.equal((await sandbox.requests('changeCartsCouponStatus')).length, 1);
  await page.goBack();
  await page.getByText('790.00 baht').first().waitFor();

  await tap(payButton(page));
  await answerAlert(page, 'OK');
  await sandbox.loseAnswers(0);
  await tap(payButton(page));
  await gatewayFrame(page).getByRole('button', { name: 'Pay' }).click();
  await sandbox.settleNewestOrder('complete');
  await tap(button(page, 'View my orders'));
  const paid = (await sandbox.orders()).filter(({ status, items }) => status === 'complete' && items.length > 0);
  assert.equal(paid.filter(({ items }) => items.some(({ packageId }) => packageId === EYE_CHECK)).length, 1);
});

journey(
  'repeats an appointment request only if the user confirms it',
  { lang: 'en', link: 'korvelle://combined_coupons_modal/offline' },
  async ({ page, sandbox }) => {
    await signIn(page);
    await tap(button(page, 'Claim'));
    await tap(button(page, 'Yes'));
    await page.getByText('Where would you like to go?').click();
    await page.getByRole('radio').first().click();
    await page.getByText('When would you like to go?').click();
    await tap(button(page, 'Next month'));
    await tap(button(page, /^12 /));
    await tap(button(page, /^14 /));
    await tap(button(page, 'Confirm'));
    await sandbox.loseAnswers(1);
    for (const _ of ['at first', 'pressed again']) {
      await tap(button(page, 'Reserve'), { times: 3 });
      await page.getByText('Did it go through?').waitFor();
      await answerAlert(page, 'Not Now');
    }
    assert.equal((await sandbox.appointmentRequests()).length, 1);
    await sandbox.loseAnswers(0);
    await tap(button(page, 'Reserve'));
    await answerAlert(page, 'Send again');
    await page.getByText('Your request has been submitted').waitFor();
    assert.equal((await sandbox.appointmentRequests()).length, 2);
  },
);

journey(
  'saves a drink, a picture and a diary entry only once',
  { lang: 'en', link: 'korvelle://drink_water_reminder/home', stored: { device_session: '{"id":"mali"}' } },
  async ({ page, sandbox, openLink }) => {
    await page.getByText('ml target').waitFor();
    await sandbox.loseAnswers(1);
    const drinkMug = async () => {
      await tap(button(page, 'Log a drink'));
      await tap(page.getByRole('button', { name: /Mug/ }).first());
      await tap(button(page, 'Add'), { times: 3, apart: 250 });
    };
    await drinkMug();
    await page.getByRole('button', { name: /350\s*ml consumed/ }).waitFor();
    assert.equal((await sandbox.tool('drinkWater')).people.mali?.drinks.length, 1);
    // The user has seen that the first drink counts: the same press now means a second one.
    await sandbox.answerNext('drinkWater/getDailyTotal', { status: 500, times: 3 });
    await drinkMug();
    await page.getByText('Mug, 350 ml').waitFor();
    await answerAlert(page, 'Not Now');
    await page.getByRole('button', { name: /700\s*ml consumed/ }).waitFor();
    await drinkMug();
    await page.getByRole('button', { name: /1,050\s*ml consumed/ }).waitFor();

    await openLink('korvelle://face_skin_scanner/pet_twin');
    await sandbox.answerNext('faceScanner/checkCredits', { status: 500 });
    await chooseFace(page, 'olive', () => tap(button(page, 'Choose from Gallery')));
    await tap(button(page, 'Find My Twin'));
    await page.getByText('Your Result Is Ready').waitFor();
    await answerAlert(page, 'OK');
    const { used, items } = await sandbox.tool('faceScanner');
    assert.deepEqual([Object.values(used), items.length], [[1], 1]);

    await openLink('korvelle://period_tracker/home');
    await tap(button(page, 'How can I help you today?'));
    await tap(page.getByRole('dialog').getByRole('button', { name: /^Add Log/ }));
    await tap(page.getByRole('radio', { name: 'Period Day' }));
    await tap(page.getByRole('radio', { name: /First Day/ }));
    await tap(button(page, 'Save'), { times: 3, apart: 250 });
    await page.getByText('Click to add details').waitFor();
    assert.equal((await sandbox.tool('periodTracker')).entries.length, 1);
  },
);

journey(
  'doesn’t charge again for a picture that was being generated when the app was closed',
  { lang: 'en', link: 'korvelle://face_skin_scanner/pet_twin', stored: { device_session: '{"id":"mali"}' } },
  async ({ page, sandbox }) => {
    const ask = async () => {
      await chooseFace(page, 'olive', () => tap(button(page, 'Choose from Gallery')));
      await tap(button(page, 'Find My Twin'));
    };
    const paid = async () => Object.values((await sandbox.tool('faceScanner')).used);
    await sandbox.changeTool('faceScanner', { isHeld: true });
    await ask();
    await eventually('the picture is being made', async () => (await paid()).length > 0);
    await page.reload();
    await ask();
    await sandbox.changeTool('faceScanner', { isHeld: false });
    await page.getByText('Your Result Is Ready').waitFor();
    assert.deepEqual(await paid(), [1]);
  },
);

journey(
  'doesn’t mistake an older picture for one that was requested offline',
  { lang: 'en', link: 'korvelle://face_skin_scanner/pet_twin', stored: { device_session: '{"id":"mali"}' } },
  async ({ page, sandbox }) => {
    const twin = page.getByText('Your twin is a Dog!');
    const ask = async (ground: string) => {
      await chooseFace(page, ground, () => tap(button(page, 'Choose from Gallery')));
      await tap(button(page, 'Find My Twin'), { times: 3, apart: 250 });
    };
    await ask('khaki');
    await twin.waitFor();
    await tap(button(page, 'Find Another Twin'));
    await page.context().setOffline(true);
    await ask('olive');
    await page.getByText('Did it go through?').waitFor();
    await page.context().setOffline(false);
    await answerAlert(page, 'Send again');
    await twin.waitFor();
    assert.deepEqual(Object.values((await sandbox.tool('faceScanner')).used), [2]);
  },
);
