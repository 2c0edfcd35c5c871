import assert from 'node:assert/strict';
import { eventually } from './support/eventually';
import { journey } from './support/journey';
import type { Sandbox } from './support/sandbox';
import { button, buttonInFront, signIn } from './support/steps';

const PACKAGE = 201002;

const setup = { lang: 'en' };

const pageLink = (url: string) => `korvelle://web_view_modal/${encodeURIComponent(url)}`;

/** Waits for a page to be in front. Pages are named as in the analytics events. */
const waitForScreen = (sandbox: Sandbox, screen: RegExp) =>
  eventually(`the page in front is ${screen}`, async () => {
    const views = (await sandbox.events('firebase')).filter(({ name }) => name === 'screen_view');
    return screen.test(JSON.stringify(views.at(-1)?.payload));
  });

journey(
  'a shop URL opens its package, and an advert’s link adds its source to later events',
  setup,
  async ({ page, sandbox }) => {
    const address = `${sandbox.url}/packages/${PACKAGE}`;
    await page.goto(address);
    await button(page, 'Add to Cart').waitFor();
    const [asked] = await sandbox.requests('getMapping');
    assert.deepEqual(asked?.body, [{ url: address }]);
    await waitForScreen(sandbox, /"product_details"/);

    const advert = { '+clicked_branch_link': true, $deeplink_path: 'sign_in', utm_source: 'line', 'agent-id': 7 };
    await sandbox.sendPageEvent('branch', { params: advert });
    await page.getByPlaceholder('Type phone number').waitFor();
    await sandbox.sendPageEvent('appsflyer', { data: { deep_link_value: 'tab_home' } });
    await page.getByRole('tab', { name: 'Home' }).click();

    await eventually('later events say where the person came from', async () =>
      JSON.stringify((await sandbox.events('posthog')).at(-1)).includes('"latest_utm_source":"line"'),
    );
    const opened = (await sandbox.events('posthog')).filter(({ name }) => name === 'branch_deep_link_open');
    assert.equal(opened.length, 1);
    assert.match(JSON.stringify(opened[0]), /"agent_id":"7".*"utm_source":"line"/);
  },
);

journey(
  'shows only the content of web pages, retries after being offline, and blocks scripts',
  setup,
  async ({ page, sandbox, openLink }) => {
    await page.getByRole('tab', { name: 'Home' }).waitFor();
    await page.context().setOffline(true);
    await openLink(pageLink(`${sandbox.url}/c/about-us-tavoro`));
    await button(page, 'Retry').waitFor();
    await page.context().setOffline(false);
    await button(page, 'Retry').click();
    const site = page.frameLocator('iframe');
    await site.getByText('About Tavoro').waitFor();
    await site.getByText('Get the Tavoro app').first().waitFor({ state: 'hidden' });
    await button(page, /close/i).click();
    await page.getByRole('tab', { name: 'Home' }).click();

    await openLink(pageLink('javascript:top.document.title="taken"'));
    await button(page, /close/i).waitFor();
    assert.equal(await page.locator('iframe').count(), 0);
    assert.notEqual(await page.title(), 'taken');
    await button(page, /close/i).click();

    await openLink('korvelle://section_full_info_modal/3011');
    await page.frameLocator('iframe').getByRole('heading').waitFor();
  },
);

journey(
  'a push notification about the assistant’s answer opens the chat',
  setup,
  async ({ page, sandbox, openLink }) => {
    await page.getByRole('tab', { name: 'Home' }).waitFor();
    const push = (message: string) =>
      sandbox.sendPageEvent('push', {
        service: 'firebase',
        message: {
          notification: { title: 'Ruvo' },
          data: { sendbird: JSON.stringify({ message, message_id: 5 }), message: 'Three clinics near you' },
        },
      });
    await push('See you at nine');
    const streamed = JSON.stringify({ streaming_url: 'https://ai.example/5' });
    await push(streamed);
    await openLink(`korvelle://product/details/${PACKAGE}`);
    await button(page, 'Ask the AI assistant, 1 unread').waitFor();

    await page.getByText('Three clinics near you').click();
    await waitForScreen(sandbox, /"chat/);

    // Messages that arrive while the chat is in front count as read.
    await push(streamed);
    await openLink('korvelle://product/details/200101');
    await buttonInFront(page, 'Ask the AI assistant').waitFor();
  },
);

journey('every link to the chat tab opens the chat', setup, async ({ page, openLink }) => {
  const home = page.getByRole('tab', { name: 'Home', selected: true });
  for (const _ of ['once', 'again']) {
    await home.waitFor();
    await openLink('korvelle://tab_chat');
    await page.getByText('Chat with Ruvo').waitFor();
    await button(page, 'Back').click();
  }
  await home.waitFor();
});

journey('a guest signs in and continues to the pharmacy chat', setup, async ({ page, sandbox }) => {
  await page
    .getByText(/เภสัชกร/)
    .first()
    .click();
  await signIn(page);

  await button(page, 'Accept and Continue').dblclick();
  await button(page, 'Accept and Continue').waitFor({ state: 'detached' });
  const [session, ...others] = await sandbox.requests('getPharmacyChat');
  assert.equal(session?.query.disclaimer_accepted, 'true');
  assert.equal(others.length, 0);
  await waitForScreen(sandbox, /"pharmacy_chat/);
});

journey('a later sign-in doesn’t open a cancelled pharmacy chat', setup, async ({ page, openLink }) => {
  const phone = page.getByPlaceholder('Type phone number');
  await page
    .getByText(/เภสัชกร/)
    .first()
    .click();
  await phone.waitFor();
  await page.goBack();
  await phone.waitFor({ state: 'detached' });
  await openLink('korvelle://sign_in');
  await signIn(page);
  await phone.waitFor({ state: 'detached' });
  await page.waitForTimeout(1500);
  assert.equal(await button(page, 'Accept and Continue').count(), 0);
});

journey(
  'the chat tab opens the messenger, or an error, while the assistant is switched off',
  { ...setup, before: (sandbox) => sandbox.setVersion({ ai_chat_enabled: false }) },
  async ({ page, sandbox }) => {
    const messenger = page.waitForEvent('popup');
    await page.getByRole('tab', { name: 'Chat' }).click();
    await (await messenger).close();
    const [link] = await sandbox.events('links');
    assert.match(JSON.stringify(link), /%40tavoro\/\?Request%20information%0A%0ASent%20via%20Android"/);

    await sandbox.sendPageEvent('cannot_open', { prefixes: ['https://line.me'] });
    await page.getByRole('tab', { name: 'Chat' }).click();
    await page.getByRole('alertdialog').getByText('Can’t open link').waitFor();
    await button(page, 'OK').click();
    await page.getByRole('alertdialog').waitFor({ state: 'detached' });
  },
);
