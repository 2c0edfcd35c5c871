import assert from 'node:assert/strict';
import { eventually } from './support/eventually';
import { journey } from './support/journey';
import { packageLink } from './support/packagePage';
import { button } from './support/steps';

const PACKAGE = 201002;

journey(
  'an answer that is no package spoils one page; the app goes on, and the developers hear of it',
  {
    lang: 'en',
    before: (sandbox) => sandbox.answerNext('getProduct', { body: { data: { id: '1', attributes: {} } } }),
  },
  async ({ page, sandbox, openLink }) => {
    const home = page.getByRole('tab', { name: 'Home' });
    const broken = page.getByText('Something went wrong.');
    const reports = () => sandbox.events('sentry');
    await home.waitFor();

    await openLink(packageLink(PACKAGE));
    await broken.waitFor();
    await button(page, 'Back').click();
    await broken.waitFor({ state: 'detached' });
    await home.click();
    await eventually('the mistake is reported', async () => (await reports()).length > 0);
    assert.equal((await reports()).length, 1);

    await sandbox.answerNext('getProduct', { body: { data: { id: '1', attributes: {} } } });
    await openLink(packageLink(PACKAGE + 1));
    await button(page, 'Retry').click();
    await button(page, 'Add to Cart').waitFor();

    const views = (await sandbox.events('firebase')).filter(({ name }) => name === 'screen_view');
    assert.doesNotMatch(JSON.stringify(views), /"product"/);
  },
);

journey(
  'a package without one of its lists has an empty one',
  {
    lang: 'en',
    before: async (sandbox) => {
      const { data } = await (await fetch(`${sandbox.url}/api/v3/packages/${PACKAGE}`)).json();
      const { similar_packages, discount_campaigns, ...attributes } = data.attributes;
      await sandbox.answerNext('getProduct', { body: { data: { ...data, attributes } } });
    },
    link: packageLink(PACKAGE),
  },
  async ({ page, sandbox }) => {
    await button(page, 'Add to Cart').waitFor();
    await eventually('its related packages are counted', async () =>
      (await sandbox.events('appsflyer')).some(({ payload }) => JSON.stringify(payload).includes('af_content_list')),
    );
    assert.deepEqual(await sandbox.events('sentry'), []);
  },
);
