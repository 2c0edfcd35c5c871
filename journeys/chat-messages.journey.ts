import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { eventually } from './support/eventually';
import { tap } from './support/finger';
import { journey } from './support/journey';
import { button, signIn } from './support/steps';

const CLEANING = 200101;
const chat = { lang: 'en', link: 'korvelle://chat/details' };
const greeting = (page: Page) => page.getByText(/^Hello I’m Ruvo/);

journey(
  'a user opens a package that the assistant suggests, and adds it to the cart in the chat',
  chat,
  async ({ page, sandbox }) => {
    await greeting(page).waitFor();
    const address = `${sandbox.url}/packages/${CLEANING}?from=chat`;
    await sandbox.letAssistantSay('ruvo', { text: `Tom &amp; Jerry like this one: ${address}. And you?` });
    await page.getByText(/^Tom & Jerry like/).waitFor();
    const add = button(page, /^Add to Cart: /);
    await add.waitFor();
    assert.deepEqual(
      (await sandbox.requests('getMapping')).map(({ body }) => body),
      [[{ url: address }]],
    );

    await tap(page.getByRole('link', { name: address }), { times: 3, apart: 250 });
    await button(page, 'Ask a Question').waitFor();
    await page.goBack();

    await tap(add, { times: 3, apart: 250 });
    await signIn(page);
    await add.waitFor();
    const added = async () => (await sandbox.requests('createCart')).length;
    assert.equal(await added(), 0);
    await sandbox.answerNext('createCart', { status: 500 });
    await tap(add);
    await page.getByText('Failed to add to cart').waitFor();
    // The button must stay where it is, or the next taps would open the package.
    await sandbox.answerNext('createCart', { delay: 1000 });
    await tap(add, { times: 3, apart: 250 });
    await page.getByText('Added to cart!').waitFor();
    await eventually('one package in the cart', async () => (await added()) === 2);
  },
);

journey('a chat opened from a package page is the same as the one below it', chat, async ({ page, sandbox }) => {
  await greeting(page).waitFor();
  const address = `${sandbox.url}/packages/${CLEANING}`;
  await sandbox.letAssistantSay('ruvo', { text: `Look: ${address}` });
  await tap(page.getByRole('link', { name: address }));
  await tap(page.getByRole('button', { name: /^Chat/ }).last());
  await tap(page.getByRole('button', { name: 'Send', exact: true }).last());
  const answer = () => page.getByText(/^คุณถามว่า .*ใกล้ที่สุด$/).filter({ visible: true });
  await eventually('the answer is complete', async () => (await answer().count()) === 1);

  for (const _ of ['the chat', 'the package']) {
    // The browser's history is updated a moment after the page.
    await page.waitForTimeout(1000);
    await page.goBack();
  }
  await page
    .getByText(/^Look: /)
    .filter({ visible: true })
    .waitFor();
  await eventually('the first chat shows the answer, too', async () => (await answer().count()) === 1);
  await page
    .getByText(/^I’d like to ask about/)
    .filter({ visible: true })
    .waitFor();
  const received = (await sandbox.events('posthog')).filter(({ name }) => name === 'native_chat_message_received');
  assert.equal(received.length, 2);
});

const placeOf = async (page: Page, text: string) => (await page.getByText(text, { exact: true }).boundingBox())?.y;

journey("new messages don't scroll the chat while the user reads older ones", chat, async ({ page, sandbox }) => {
  await greeting(page).waitFor();
  for (let turn = 1; turn <= 100; turn += 1) await sandbox.letAssistantSay('ruvo', { text: `Line ${turn}` });
  await page.reload();
  await page.getByText('Line 100', { exact: true }).waitFor();

  await page.mouse.move(200, 400);
  await eventually('the first message', async () => {
    await page.mouse.wheel(0, -600);
    return page.getByText('Line 1', { exact: true }).isVisible();
  });
  await page.mouse.wheel(0, 5000);
  await page.mouse.wheel(0, -600);
  await page.waitForTimeout(500);
  const place = await placeOf(page, 'Line 85');
  await sandbox.letAssistantSay('ruvo', { text: 'Something new' });
  await sandbox.letAssistantSay('ruvo', { text: 'Something newer' });
  const pill = button(page, '2 new messages');
  await pill.waitFor();
  assert.equal(await placeOf(page, 'Line 85'), place);
  await pill.click();
  await pill.waitFor({ state: 'detached' });
  await page.getByText('Something newer').click();
});

journey(
  'the chat works after being closed while it loads, and after a lost connection',
  { lang: 'en' },
  async ({ page, sandbox, openLink }) => {
    await page.getByRole('tab', { name: 'Home' }).waitFor();
    await sandbox.delayAnswers(900);
    await openLink(chat.link);
    await page.waitForTimeout(700);
    await page.goBack();
    await page.waitForTimeout(700);
    await openLink(chat.link);
    await greeting(page).waitFor();
    await sandbox.delayAnswers(0);

    await sandbox.letAssistantSay('ruvo', { text: 'Take 10 tablets a day' });
    const wrong = page.getByText('Take 10 tablets a day');
    await wrong.waitFor();
    await sandbox.dropChatLines();
    await sandbox.letAssistantSay('ruvo', { text: 'Take 1 tablet a day', isUpdate: true });
    await page.getByText('Take 1 tablet a day').waitFor();
    await wrong.waitFor({ state: 'detached' });
  },
);

journey(
  'an unsent message survives a restart, and is sent once when the user retries',
  chat,
  async ({ page, sandbox }) => {
    await greeting(page).waitFor();
    await sandbox.setChat({ mode: 'silent' });
    await page.route('**/messages**', (route) =>
      route.request().method() === 'POST' ? route.abort() : route.continue(),
    );
    await page.getByPlaceholder('Ask anything').fill('My tooth hurts');
    await tap(page.getByRole('button', { name: 'Send', exact: true }));
    const note = page.getByText('Not sent. Tap to try again.');
    await note.waitFor();
    await page.unroute('**/messages**');
    await page.reload();
    await tap(note, { times: 3, apart: 250 });
    await note.waitFor({ state: 'detached' });
    const sent = (await sandbox.chats()).ruvo?.[0]?.messages.map(({ text }) => text);
    assert.deepEqual(sent, ['My tooth hurts']);
  },
);
