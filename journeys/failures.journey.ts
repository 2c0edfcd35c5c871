import assert from 'node:assert/strict';
import { eventually } from './support/eventually';
import { journey } from './support/journey';
import { packageLink } from './support/packagePage';
import { button } from './support/steps';

const PACKAGE = 201002;

const INVALID_PACKAGE = { body: { data: { id: '1', attributes: {} } } };

journey(
  'an invalid package response breaks only its page, and is reported',
  {
    lang: 'en',
    // Twice, as the app retries once by itself.
    before: async (sandbox) => {
      await sandbox.answerNext('getProduct', INVALID_PACKAGE);
      await sandbox.answerNext('getProduct', INVALID_PACKAGE);
    },
  },
  async ({ page, sandbox, openLink }) => {
    const home = page.getByRole('tab', { name: 'Home' });
    const broken = page.getByText('This could not be loaded.');
    const reports = () => sandbox.events('sentry');
    await home.waitFor();

    await openLink(packageLink(PACKAGE));
    await broken.waitFor();
    await button(page, 'Back').click();
    await broken.waitFor({ state: 'detached' });
    await home.click();
    await eventually('both errors are reported', async () => (await reports()).length === 2);
    assert.match(JSON.stringify(await reports()), /without its price/);

    await sandbox.answerNext('getProduct', INVALID_PACKAGE);
    await openLink(packageLink(PACKAGE + 1));
    await button(page, 'Add to Cart').waitFor();

    const views = (await sandbox.events('firebase')).filter(({ name }) => name === 'screen_view');
    assert.doesNotMatch(JSON.stringify(views), /"product"/);
  },
);

journey(
  'a package page works without the lists of similar packages and discounts',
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
    await eventually('its related packages are tracked', async () =>
      (await sandbox.events('appsflyer')).some(({ payload }) => JSON.stringify(payload).includes('af_content_list')),
    );
    assert.deepEqual(await sandbox.events('sentry'), []);
  },
);
