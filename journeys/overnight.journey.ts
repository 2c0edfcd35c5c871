import { tap } from './support/finger';
import { journey } from './support/journey';
import { DEVICE_ID, entry } from './support/periodEntries';
import { button, findBoughtTreatment, signIn } from './support/steps';

const DAY = 24 * 3_600_000;

const now = new Date().toISOString();
const meal = {
  calories: 100,
  carbs: 20,
  protein: 10,
  fats: 1,
  sugar: 1,
  imageName: '',
  thumbnailName: '',
  comments: '',
};

const TRACKERS = {
  lang: 'en',
  link: 'korvelle://calorie_tracker/details',
  stored: { device_session: JSON.stringify({ id: DEVICE_ID }), calorie_tracker_user_id: 'mali' },
};

journey(
  'updates open health tools when a new day begins, without a restart',
  TRACKERS,
  async ({ page, sandbox, openLink }) => {
    await sandbox.changeTool('calorieTracker', {
      meals: [{ id: 'rice', userId: 'mali', name: 'Rice', nameEn: 'Rice', nameTh: 'ข้าว', timestamp: now, ...meal }],
    });
    await sandbox.changeTool('periodTracker', { entries: [entry('late', -1, { comments: 'Slept till noon' })] });
    await page.clock.install();
    await page.reload();
    await page.getByRole('region', { name: 'Today’s Totals' }).waitFor();
    await openLink('korvelle://period_tracker/home');
    const yesterday = page.getByRole('region', { name: 'Yesterday', exact: true });
    await yesterday.getByText('Slept till noon').waitFor();

    await page.clock.fastForward(DAY);
    await yesterday.waitFor({ state: 'detached' });
    await page.getByText('Slept till noon').waitFor();
    await tap(button(page, 'Back'));
    await page.getByRole('region', { name: 'Yesterday’s Totals' }).waitFor();
  },
);

const ORDERS = { lang: 'en', link: 'korvelle://order/list' };

journey('hides the calendar button once the appointment is over', ORDERS, async ({ page, sandbox, openLink }) => {
  await signIn(page);
  await page.getByText('Order & Reserve').waitFor();
  const { slug, visit } = await findBoughtTreatment(sandbox);
  await sandbox.setReservation(slug, { status: 'confirmed', stepId: visit });
  await page.clock.install();
  await openLink(`korvelle://order/details/${slug}`);
  await button(page, /Calendar/).waitFor();
  await page.clock.fastForward(60 * DAY);
  await button(page, /Calendar/).waitFor({ state: 'detached' });
  await page.getByText('Payment pending: 5,000 baht').waitFor();
});
