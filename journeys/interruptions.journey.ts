import assert from 'node:assert/strict';
import { eventually } from './support/eventually';
import { tap } from './support/finger';
import { journey } from './support/journey';
import { entry, withEntries } from './support/periodEntries';
import { buttonInFront as button, signIn } from './support/steps';
import { switchPageAndReturn } from './support/switchPageAndReturn';

/** A notification opens another page in the middle of something, and then the user comes back. */

const openAt = (link: string, stored = {}) => ({ lang: 'en', link: `korvelle://${link}`, stored });

journey('sends an appointment request only once', openAt('combined_coupons_modal/offline'), async (phone) => {
  const { page, sandbox } = phone;
  await signIn(page);
  await tap(button(page, 'Claim'));
  await tap(button(page, 'Yes'));
  await tap(page.getByText('Where would you like to go?'));
  await tap(page.getByRole('radio').first());
  await tap(page.getByText('When would you like to go?'));
  await tap(button(page, 'Next month'));
  await tap(button(page, /^12 /));
  await switchPageAndReturn(phone);
  await tap(button(page, /^14 /));
  await tap(button(page, 'Confirm'));
  await sandbox.answerNext('createOfflineAppointmentItemCreate', { delay: 1500 });
  await tap(button(page, 'Reserve'));
  await switchPageAndReturn(
    phone,
    eventually('the clinic has the request', async () => (await sandbox.appointmentRequests()).length === 1),
  );
  await page.getByText('Your request has been submitted').waitFor();
  assert.equal((await sandbox.appointmentRequests()).length, 1);
});

journey('uploads a health report while another page is open', openAt('air_quality/tracker'), async (phone) => {
  const { page, sandbox } = phone;
  // The page that the notification opens is already open below.
  await page.getByText('PM 2.5 Tracker').waitFor();
  await phone.openLink('korvelle://ehr/details');
  await sandbox.answerNext('ehr/createRoom', { delay: 3000 });
  await tap(button(page, 'Choose health report upload method'));
  const chooser = page.waitForEvent('filechooser');
  await tap(button(page, /Upload file/));
  await (await chooser).setFiles({ name: 'blood.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4') });
  await page.getByText('Reading the test results').waitFor();
  const rooms = async () => (await sandbox.chats()).ehr ?? [];
  await switchPageAndReturn(
    phone,
    eventually('there is a room', async () => (await rooms()).length === 1),
  );
  await eventually('the report is in it', async () =>
    (await rooms()).some(({ messages }) => messages.some(({ file }) => file?.name === 'blood.pdf')),
  );
});

const diary = withEntries(entry('one', 0, { comments: 'Slept till noon' }));

journey('keeps an unsaved diary comment while another page is open', diary, async (phone) => {
  const { page } = phone;
  await tap(page.getByText('Slept till noon'));
  await tap(page.getByRole('dialog').getByText('Slept till noon'));
  const field = page.getByRole('textbox').filter({ visible: true });
  await field.fill('Slept till noon, then a long walk with Leo');
  await switchPageAndReturn(phone);
  assert.equal(await field.inputValue(), 'Slept till noon, then a long walk with Leo');
});

const water = openAt('drink_water_reminder/home', { device_session: '{"id":"mali"}' });

journey('saves a custom cup only once while another page is open', water, async (phone) => {
  const { page, sandbox } = phone;
  await tap(button(page, 'Log a drink'));
  await tap(button(page, 'Add cup'));
  await page.getByPlaceholder('Cup name (optional)').fill('Leo’s cup');
  await switchPageAndReturn(phone);
  await sandbox.delayAnswers(4000);
  await tap(button(page, 'Save Cup'));
  await switchPageAndReturn(phone);
  assert.ok(await button(page, 'Save Cup').isDisabled());
  await button(page, 'Save Cup').waitFor({ state: 'detached' });
  const { cups = [] } = (await sandbox.tool('drinkWater')).people.mali ?? {};
  assert.deepEqual(
    cups.map(({ name }) => name),
    ['Leo’s cup'],
  );
});
