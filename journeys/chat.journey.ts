import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { eventually } from './support/eventually';
import { tap } from './support/finger';
import { journey } from './support/journey';
import { button, signIn } from './support/steps';

const chat = { lang: 'en', link: 'korvelle://chat/details' };
const field = (page: Page) => page.getByPlaceholder('Ask anything');
const send = (page: Page) => page.getByRole('button', { name: 'Send', exact: true });
const stop = (page: Page) => page.getByRole('button', { name: 'Stop', exact: true });

const ask = async (page: Page, question: string) => {
  await page.getByText(/^(Hello I’m|Hi, it’s) Ruvo/).waitFor();
  await field(page).fill(question);
  await tap(send(page), { times: 3, apart: 250 });
};

journey('an answer appears bit by bit, and is still there after a reload', chat, async ({ page, sandbox }) => {
  await ask(page, 'What is a root canal?');
  await stop(page).waitFor();
  const lengths = new Set<number>();
  await eventually('the answer is complete', async () => {
    lengths.add((await page.locator('body').innerText()).length);
    return send(page).isVisible();
  });
  assert.ok(lengths.size >= 3, `the answer grew in ${lengths.size} steps`);
  const answer = page.getByText(/^A root canal treatment saves .* hurts\.$/);
  await answer.waitFor();

  await page.reload();
  await page.getByText('What is a root canal?', { exact: true }).waitFor();
  await answer.waitFor();
  assert.equal(await answer.count(), 1);
  const [channel, ...others] = (await sandbox.chats()).ruvo ?? [];
  assert.deepEqual(others, []);
  assert.equal(channel?.messages.filter((message) => message.text === 'What is a root canal?').length, 1);
});

journey(
  'stopping an answer tells the assistant, and keeps the next question in the field',
  // Slow enough to write the next question before the answer is complete.
  { ...chat, before: (sandbox) => sandbox.setChat({ pace: 2000 }) },
  async ({ page, sandbox }) => {
    await ask(page, 'What is a root canal?');
    await stop(page).waitFor();
    await field(page).fill('And an implant?');
    await tap(stop(page), { times: 3, apart: 250 });
    await send(page).waitFor();
    assert.equal(await field(page).inputValue(), 'And an implant?');
    const sent = async () => ((await sandbox.chats()).ruvo?.[0]?.messages ?? []).map(({ text }) => text);
    await eventually('the assistant is told to stop', async () => (await sent()).includes('[STOP]'));
    assert.equal((await sent()).filter((text) => text === '[STOP]').length, 1);
    assert.equal(await page.getByText('[STOP]').count(), 0);
  },
);

journey(
  'a chat with a specialist still waits for the answer after a reload',
  { lang: 'en', link: 'korvelle://chat/pediatrics', before: (sandbox) => sandbox.setChat({ mode: 'silent' }) },
  async ({ page, sandbox }) => {
    const waiting = page.getByText('I’m looking for the answer. I only need no more than 1 minute.');
    await page.getByText('Ruvo AI Pediatric Health Assistant').waitFor();
    await ask(page, 'My baby sleeps all day');
    await waiting.waitFor();
    await page.reload();
    await waiting.waitFor();
    assert.equal(await stop(page).count(), 0);
    await sandbox.letAssistantSay('pediatrics', { text: 'That is what babies do' });
    await page.getByText('That is what babies do').waitFor();
    await waiting.waitFor({ state: 'detached' });

    // The next answer arrives while the user is away, and can't be loaded at once when they return.
    await field(page).fill('And at night?');
    await tap(send(page));
    await waiting.waitFor();
    const [address, messages] = [page.url(), /\/messages\?/];
    await page.goto('about:blank');
    await sandbox.letAssistantSay('pediatrics', { text: 'They wake up hungry' });
    await page.route(messages, (route) => route.abort());
    await page.goto(address);
    const failure = page.getByText('Something went wrong.');
    await failure.waitFor();
    await page.unroute(messages);
    await page.getByText('They wake up hungry').waitFor();
    await failure.waitFor({ state: 'detached' });
    assert.equal(await waiting.count(), 0);
  },
);

/** A picture as large as the photo of a report, in Base64. Runs in the page. */
const drawPicture = () =>
  Object.assign(document.createElement('canvas'), { width: 3000, height: 4000 }).toDataURL('image/png').split(',')[1] ??
  '';

journey(
  'a user uploads a photo of a health report, reads the insights and deletes the chat',
  { lang: 'en', link: 'korvelle://ehr/details' },
  async ({ page, sandbox }) => {
    const welcome = page.getByText('Welcome to Ruvo AI health report analysis mini app.');
    await welcome.waitFor();
    const buffer = Buffer.from(await page.evaluate(drawPicture), 'base64');
    const choose = async () => {
      await tap(page.getByRole('button', { name: 'Choose health report upload method' }));
      const [chooser] = await Promise.all([
        page.waitForEvent('filechooser'),
        tap(page.getByRole('button', { name: /Upload photo/ }).first()),
      ]);
      await chooser.setFiles({ name: 'blood.png', mimeType: 'image/png', buffer });
      await page.getByText('Health Report Insights').waitFor();
    };
    await choose();
    await page
      .getByText(/blood|photo/i)
      .last()
      .waitFor();
    const files = () =>
      sandbox.chats().then(({ ehr }) => (ehr ?? []).flatMap(({ messages }) => messages).filter(({ file }) => file));
    await eventually('the picture has arrived', async () => (await files()).length > 0);
    assert.equal((await files()).length, 1);
    const events = JSON.stringify(await sandbox.events('posthog'));
    assert.match(events, /"image_url":"[^"]+\/chat-files\//);
    assert.doesNotMatch(events, /auth=/, 'analytics must not get the key to a report');

    await tap(page.getByRole('button', { name: 'Back' }).last());
    const room = page.getByRole('button', { name: /\d\d:\d\d \d\d \w{3} \d{4}/ });
    await room.click({ delay: 700 });
    await page.getByText('Delete this chatroom?').waitFor();
    await tap(button(page, 'Delete Now'), { times: 3, apart: 250 });
    await welcome.waitFor();
    assert.equal((await sandbox.requests('ehr/deleteRoom')).length, 1);
    await page.reload();
    await welcome.waitFor();

    // The report is sent even if the user goes back before the chat has opened.
    const sent = (await files()).length;
    await sandbox.delayAnswers(2000);
    await choose();
    await tap(page.getByRole('button', { name: 'Back' }).last());
    await eventually('the next picture has arrived', async () => (await files()).length === sent + 1);
  },
);

journey(
  'a member chats with the pharmacy after giving consent, and reports a problem',
  { lang: 'en', link: 'korvelle://pharmacy_chat/details/1' },
  async ({ page, sandbox, openLink }) => {
    await signIn(page);
    // Neither a link nor an earlier chat counts as consent.
    const accept = button(page, 'Accept and Continue');
    const sessions = async () => (await sandbox.requests('getPharmacyChat')).length;
    await accept.waitFor();
    assert.equal(await sessions(), 0);
    await tap(accept, { times: 3, apart: 250 });
    await accept.waitFor({ state: 'detached' });
    assert.equal(await sessions(), 1);
    await tap(page.getByRole('button', { name: 'Back' }).last());
    await page.getByRole('tab', { name: 'Home' }).waitFor();
    await openLink('korvelle://pharmacy_chat/details/1');
    await tap(accept);
    await page.frameLocator('iframe').getByText('Hello, this is your pharmacist.').waitFor();
    assert.equal(await sessions(), 2);

    await tap(page.getByRole('button', { name: /information|About/i }).last());
    await tap(button(page, 'Report a problem / Submit a request'));
    await page.getByPlaceholder('Describe the problem...').fill('Hello');
    await page.getByText('5/550').waitFor();
    await tap(page.getByRole('button', { name: /Post|Send|Submit/ }).last(), { times: 3, apart: 250 });
    await page.getByText('Thank you for your feedback!').waitFor();
    assert.equal((await sandbox.requests('reportPharmacyProblem')).length, 1);
  },
);
