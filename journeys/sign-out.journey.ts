import assert from 'node:assert/strict';
import { tap } from './support/finger';
import { journey } from './support/journey';
import { chooseFace } from './support/photo';
import { button, openProfile } from './support/steps';

/** Records the URI of every picture and recording that the app creates. Runs in the page. */
const noteFiles = () => {
  const make = URL.createObjectURL;
  const made: string[] = [];
  Object.assign(window, { made });
  URL.createObjectURL = (content: Blob) => {
    const address = make.call(URL, content);
    if (/^(image|audio)/.test(content.type)) made.push(address);
    return address;
  };
};

/** The number of these files, and how many of them can still be opened. Runs in the page. */
const countFiles = async () => {
  const { made } = window as unknown as { made: string[] };
  const opened = await Promise.allSettled(made.map((address) => fetch(address)));
  return [made.length, opened.filter(({ status }) => status === 'fulfilled').length] as const;
};

journey('deletes a member’s files and records from the phone at the sign-out', { lang: 'en' }, async (tools) => {
  const { page, sandbox, openLink } = tools;
  await page.addInitScript(noteFiles);
  await page.goto(`${sandbox.url}/?link=korvelle://sign_in`);
  await openProfile(page);

  await openLink('korvelle://face_skin_scanner/single_scan');
  await chooseFace(page, 'steelblue', () => tap(button(page, 'Choose from Gallery')));
  await tap(button(page, 'Start Analysis'));
  await page.getByText(/^\d+ \/ 100$/).waitFor();

  await openLink('korvelle://period_tracker/home');
  await tap(button(page, 'How can I help you today?'));
  await tap(button(page, /^Analyze Discharge/));
  await chooseFace(page, 'ivory', () => tap(button(page, 'Choose From Gallery')));
  await tap(button(page, 'Submit for Analysis (Free)'));
  await page.getByText('Vaginal Discharge Report').waitFor();
  const [made, open] = await page.evaluate(countFiles);
  assert.ok(open > 0 && open <= made);

  await openLink('korvelle://profile/settings');
  await tap(button(page, 'Log out'));
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  assert.deepEqual(await page.evaluate(countFiles), [made, 0]);
  const records = await page.evaluate(() => JSON.stringify(localStorage));
  assert.doesNotMatch(records, /7001|Mali|5550123467/);
});

journey(
  'signs out at once, even if the request is slow and the app is restarted',
  { lang: 'en', link: 'korvelle://sign_in' },
  async ({ page, sandbox, openLink }) => {
    await openProfile(page);
    await openLink('korvelle://profile/settings');
    await sandbox.answerNext('authLogout', { delay: 10_000, status: 500 });
    await tap(button(page, 'Log out'), { times: 3 });
    await page.goto(`${sandbox.url}/?link=korvelle://tab_profile`);
    await page.getByPlaceholder('Type phone number').waitFor();
  },
);
