import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { eventually } from './support/eventually';
import { tap } from './support/finger';
import { journey } from './support/journey';
import { loseKeychainKey, makeKeychainBusy } from './support/keychain';
import { packageLink, startAtPackage } from './support/packagePage';
import { chooseFace } from './support/photo';
import type { Sandbox } from './support/sandbox';
import { button, buyAsMember, gatewayFrame, openProfile, payButton, signIn, signInAsNewUser } from './support/steps';

const PACKAGE = 201002;
/** Sold at three branches, so the user has to choose one. */
const OTHER_PACKAGE = 200103;

const phoneField = (page: Page) => page.getByPlaceholder('Type phone number');
const offer = (page: Page) => page.getByRole('heading', { name: 'Log in to continue' });

type MembersPage = {
  name: string;
  link: string;
  /** Something that only the member sees. */
  seen: (page: Page) => ReturnType<Page['getByText']>;
  /** Makes the page send a request. Some pages do so by themselves. */
  act?: (page: Page) => Promise<unknown>;
};

const PAGES: MembersPage[] = [
  {
    name: 'the wallet',
    link: 'combined_coupons_modal/online',
    seen: (page) => button(page, 'Claim'),
    act: (page) => tap(button(page, 'Claim'), { times: 3 }),
  },
  {
    name: 'the order list',
    link: 'order/list',
    seen: (page) => button(page, 'Item details'),
    act: (page) => page.reload(),
  },
  { name: 'the profile', link: 'tab_profile', seen: (page) => page.getByText('Hi Mali Srisuk!') },
  {
    name: 'the personal information page',
    link: 'profile/information',
    seen: (page) => page.getByText('Identity information'),
    act: async (page) => {
      await page.getByLabel('Legal first name').fill('Malee');
      await tap(button(page, 'Update Information'), { times: 3 });
    },
  },
];

for (const { name, link, seen, act } of PAGES) {
  journey(
    `asks the user to sign in again when the session expires on ${name}`,
    { lang: 'en', link: `korvelle://${link}` },
    async ({ page, sandbox }) => {
      await signIn(page);
      await seen(page).waitFor();
      await sandbox.revokeTokens();
      await act?.(page);
      await phoneField(page).waitFor();
      assert.equal(await page.getByRole('dialog').count(), 0);
      await button(page, 'close modal').click();
      await phoneField(page).waitFor({ state: 'detached' });
      await offer(page).waitFor();
      // The page opens the sign-in by itself only once.
      await page.waitForTimeout(800);
      assert.equal(await phoneField(page).count(), 0);
      await button(page, 'Login').click();
      await signIn(page);
      await seen(page).waitFor();
    },
  );
}

journey(
  'keeps the cart and a half-typed card number when the session expires',
  startAtPackage(PACKAGE),
  async ({ page, sandbox }) => {
    await buyAsMember(page);
    await sandbox.revokeTokens();
    await tap(payButton(page), { times: 3, apart: 250 });
    await signIn(page);
    await page.getByText('Total Price').waitFor();
    await tap(payButton(page));
    const typed = gatewayFrame(page).getByRole('textbox', { name: 'Card number' });
    await gatewayFrame(page)
      .locator('main')
      .evaluate((main) => {
        main.innerHTML += '<input aria-label="Card number">';
      });
    await typed.fill('4242');
    await sandbox.revokeTokens();
    await signIn(page);
    await phoneField(page).waitFor({ state: 'detached' });
    assert.equal(await typed.inputValue(), '4242');
  },
);

journey(
  'shows a new user their own cart, not the previous member’s',
  startAtPackage(PACKAGE),
  async ({ page, sandbox }) => {
    await buyAsMember(page);
    await sandbox.revokeTokens();
    await tap(button(page, 'One more'));
    await signInAsNewUser(page, sandbox);
    await page.getByText('Nothing to see here').waitFor();
  },
);

journey(
  'adds to a guest’s cart after the session expires, and merges it at the sign-in',
  startAtPackage(PACKAGE),
  async ({ page, sandbox, openLink }) => {
    await buyAsMember(page);
    await tap(button(page, 'Back'));
    await sandbox.revokeTokens();
    await openLink(packageLink(OTHER_PACKAGE));
    // Until then the last package is still visible, with a button of the same name.
    await page.getByText('Available Branches (3)').waitFor();
    const buy = async () => {
      await tap(button(page, 'Add to Cart'));
      await tap(button(page, /select a branch later/));
      await page.getByText('Added to cart!').waitFor();
      await button(page, 'Cart').click();
    };
    await buy();
    await button(page, 'One less').click();
    await button(page, 'Yes').click();
    await page.getByText('Nothing to see here').waitFor();
    await page.waitForTimeout(800);
    assert.equal(await phoneField(page).count(), 0);
    await button(page, 'Explore').click();
    await buy();
    await page.getByText('See available discount coupons').click();
    await signIn(page);
    // The member's own package, and the one added as a guest.
    await eventually(
      'both are there',
      async () => (await page.getByRole('button', { name: 'One more' }).count()) === 2,
    );
  },
);

journey(
  'the cart and the health tools offer the sign-in once per start after the session expires',
  startAtPackage(PACKAGE),
  async ({ page, sandbox, openLink }) => {
    const startAgain = async () => {
      await sandbox.revokeTokens();
      await page.goto(sandbox.url);
      await page.getByRole('tab', { name: 'Home' }).waitFor();
    };
    await buyAsMember(page);
    await startAgain();
    await tap(button(page, 'Cart'));
    await signIn(page);
    await page.getByText('Total Price').waitFor();

    await startAgain();
    await openLink('korvelle://drink_water_reminder/home');
    await phoneField(page).waitFor();
    assert.equal(await button(page, 'Log a drink').count(), 0);
    await button(page, 'close modal').click();
    await button(page, 'Log a drink').waitFor();
    await page.goBack();
    await tap(button(page, 'Cart'));
    await page.getByText('Nothing to see here').waitFor();
    await page.waitForTimeout(800);
    assert.equal(await phoneField(page).count(), 0);
  },
);

type Tool = {
  name: string;
  link: string;
  /** Leaves something unfinished. */
  begin: (page: Page, sandbox: Sandbox) => Promise<unknown>;
  /** The unfinished work, as its owner finds it again. */
  unfinished: (page: Page) => ReturnType<Page['getByText']>;
  /** What the next user sees of the tool. */
  initial: (page: Page) => ReturnType<Page['getByText']>;
};

const TOOLS: Tool[] = [
  {
    name: 'an unsaved diary entry',
    link: 'period_tracker/home',
    begin: async (page) => {
      await tap(button(page, 'How can I help you today?'));
      await tap(page.getByRole('dialog').getByRole('button', { name: /^Add Log/ }));
      await tap(page.getByRole('radio', { name: 'Period Day' }));
      await tap(page.getByRole('radio', { name: /First Day/ }));
    },
    unfinished: (page) => page.getByRole('radio', { name: /First Day/, checked: true }),
    initial: (page) => button(page, 'How can I help you today?'),
  },
  {
    name: 'unsaved drink settings',
    link: 'drink_water_reminder/home',
    begin: async (page) => {
      await tap(page.getByRole('button', { name: 'Settings' }).last());
      await page.getByRole('textbox', { name: 'Weight' }).fill('62.5');
    },
    unfinished: (page) => page.getByRole('textbox', { name: 'Weight' }),
    initial: (page) => button(page, 'Log a drink'),
  },
  {
    name: 'a picture in progress',
    link: 'face_skin_scanner/pet_twin',
    begin: async (page, sandbox) => {
      await chooseFace(page, 'olive', () => tap(button(page, 'Choose from Gallery')));
      await sandbox.answerNext('faceScanner/petTwin', { delay: 4000 });
      await tap(button(page, 'Find My Twin'));
      await page.getByText(/%/).first().waitFor();
    },
    unfinished: (page) => page.getByText('Your twin is a Dog!'),
    initial: (page) => button(page, 'Choose from Gallery'),
  },
  {
    name: 'a pharmacist chat',
    link: 'pharmacy_chat/details/new',
    begin: async (page) => {
      await page.goBack();
      await tap(page.getByText('Pharmacist chat'));
      await tap(button(page, 'Accept and Continue'));
    },
    unfinished: (page) => page.frameLocator('iframe').getByPlaceholder('Write a message'),
    initial: (page) => button(page, 'Accept and Continue'),
  },
];

for (const { name, link, begin, unfinished, initial } of TOOLS) {
  journey(
    `after the session expires, only the same member can return to ${name}`,
    { lang: 'en', link: 'korvelle://tab_profile' },
    async ({ page, sandbox, openLink }) => {
      const endSession = async (packageId: number) => {
        await sandbox.revokeTokens();
        await openLink(packageLink(packageId));
        await button(page, 'Add to Cart').waitFor();
        await page.getByRole('dialog').waitFor({ state: 'detached' });
        await page.goBack();
        // The sign-in opens by itself if the page was in front when the session ended.
        await page.waitForTimeout(1000);
        assert.equal(await unfinished(page).isVisible(), false);
        if (!(await phoneField(page).isVisible())) await tap(button(page, 'Login'));
      };
      await openProfile(page);
      await openLink(`korvelle://${link}`);
      await initial(page).waitFor();
      await begin(page, sandbox);
      await unfinished(page).waitFor();
      await endSession(PACKAGE);
      await signIn(page);
      await unfinished(page).waitFor();

      await endSession(OTHER_PACKAGE);
      await signInAsNewUser(page, sandbox);
      await initial(page).waitFor();
      assert.equal(await unfinished(page).count(), 0);
    },
  );
}

type GuestsPage = Omit<Tool, 'begin' | 'unfinished' | 'initial'> & {
  begin: (page: Page) => Promise<unknown>;
  /** Reads what the user has entered. */
  read: (page: Page) => Promise<string>;
  /** Matches the analytics events of this page. */
  trace: RegExp;
};

const questionField = (page: Page) => page.getByPlaceholder('Type your question here...');
const chatField = (page: Page) => page.getByPlaceholder('Ask anything you want');
const typedIn = async (field: ReturnType<Page['getByText']>) => ((await field.count()) ? field.inputValue() : 'closed');

const GUESTS_PAGES: GuestsPage[] = [
  {
    name: 'an unfinished quiz',
    link: 'quiz/details/11',
    begin: async (page) => {
      await tap(button(page, /^A retainer/));
      await tap(page.getByRole('radio', { name: 'No', exact: true }));
    },
    read: async (page) => (await page.getByRole('radio', { checked: true }).allInnerTexts()).join(),
    trace: /quiz/,
  },
  {
    name: 'an unsent question',
    link: 'product/details/200101',
    begin: async (page) => {
      await tap(button(page, 'Ask a Question'));
      await questionField(page).fill('Is this safe for me?');
    },
    read: (page) => typedIn(questionField(page)),
    trace: /200101/,
  },
  {
    name: 'an unsent chat message',
    link: 'chat/female_sexual_health',
    begin: (page) => chatField(page).fill('Is this safe for me?'),
    read: (page) => typedIn(chatField(page)),
    trace: /female_sexual_health/,
  },
];

for (const { name, link, begin, read, trace } of GUESTS_PAGES) {
  journey(
    `the next user neither sees ${name} nor has it in their analytics`,
    { lang: 'en', link: 'korvelle://tab_profile' },
    async ({ page, sandbox, openLink }) => {
      const endSession = async () => {
        await sandbox.revokeTokens();
        await openLink('korvelle://combined_coupons_modal/online');
        await phoneField(page).waitFor();
      };
      const goBack = async () => {
        await button(page, 'Claim').waitFor();
        await page.goBack();
        await button(page, 'Claim').waitFor({ state: 'detached' });
      };
      await openProfile(page);
      await openLink(`korvelle://${link}`);
      await begin(page);
      const unfinished = await read(page);

      await endSession();
      await signIn(page);
      await goBack();
      await eventually('it has waited', async () => (await read(page)) === unfinished);

      await endSession();
      const before = await sandbox.events();
      await signInAsNewUser(page, sandbox);
      await button(page, 'Claim').waitFor();
      await page.waitForTimeout(1000);
      const newEvents = (await sandbox.events()).slice(before.length);
      assert.match(JSON.stringify(before), trace);
      assert.doesNotMatch(JSON.stringify(newEvents), trace);
      await goBack();
      await page.getByRole('tab', { name: 'Home', selected: true }).waitFor();
      assert.notEqual(await read(page), unfinished);
    },
  );
}

journey(
  'keeps the user signed in if the keychain is busy at the start',
  { lang: 'en', link: 'korvelle://tab_profile' },
  async ({ page, sandbox }) => {
    await openProfile(page);
    await makeKeychainBusy(page);
    await page.goto(`${sandbox.url}/?link=korvelle://order/list`);
    await button(page, 'Item details').waitFor();
    assert.equal(await phoneField(page).count(), 0);
  },
);

const WAYS = ['the marketplace ends it', 'the phone loses the keychain’s key'] as const;

for (const how of WAYS) {
  journey(
    `keeps quiz answers when a closed app loses its session: ${how}`,
    { lang: 'en', link: 'korvelle://tab_profile' },
    async ({ page, sandbox, openLink }) => {
      const retainer = button(page, /^A retainer/);
      const answer = page.getByRole('radio', { name: 'No', exact: true });
      const openQuiz = async () => {
        await openLink('korvelle://quiz/details/11');
        await tap(retainer);
        await answer.waitFor();
      };
      await openProfile(page);
      await openQuiz();
      await tap(answer);
      await tap(button(page, 'Next'));
      await page.getByText('Step 2 of', { exact: false }).waitFor();

      // This page doesn't run the app.
      await page.goto(`${sandbox.url}/sandbox/requests`);
      if (how === 'the marketplace ends it') await sandbox.revokeTokens();
      else await loseKeychainKey(page);
      await page.goto(`${sandbox.url}/?link=korvelle://tab_profile`);
      await openProfile(page);
      await openQuiz();
      assert.equal(await answer.isChecked(), true);
    },
  );
}

journey(
  'keeps unsaved settings of the calorie tracker when the session expires',
  { lang: 'en', link: 'korvelle://tab_profile' },
  async ({ page, sandbox, openLink }) => {
    await openProfile(page);
    await openLink('korvelle://calorie_tracker/details');
    await button(page, 'Add a meal').waitFor();
    await tap(page.getByRole('button', { name: 'Settings' }).last());
    const weight = page.getByRole('textbox', { name: 'Weight' });
    await weight.fill('90,5');
    await sandbox.revokeTokens();
    await openLink(packageLink(PACKAGE));
    await button(page, 'Add to Cart').waitFor();
    await page.goBack();
    await weight.waitFor();
    assert.equal(await weight.inputValue(), '90,5');
  },
);
