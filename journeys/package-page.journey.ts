import assert from 'node:assert/strict';
import { eventually } from './support/eventually';
import { journey } from './support/journey';
import { packageLink, startAtPackage } from './support/packagePage';
import { buyAsGuest, payButton, signIn } from './support/steps';

const FIRST = 201002;
const SECOND = 201001;
const THREE_BRANCHES = 200103;
const STARTING_PRICE = 200207;
const BY_TREATMENT = 200305;

/** One package for each way to sell them, and the lines about its price. */
const PRICES: [id: number, lines: string[]][] = [
  [209201, ['Estimated price for this surgery', '89,000 baht', '-', '129,000 baht', 'Step 1']],
  [200107, ['Free', '· Deposit Fee', 'Total Price:', '35,900', 'baht', '42,000 baht', '-15%', 'Step 1']],
  [
    200101,
    [
      ...['PromptPay Payment', '750', 'baht', '1,200 baht', '-38%'],
      ...['Credit or debit card', '790', 'baht', '1,200 baht', '-34%'],
    ],
  ],
  [
    200304,
    [
      ...['Get details from our agent', '56,000', 'baht', '69,000 baht', '-19%'],
      ...['Online Payment', '59,000', 'baht', '69,000 baht', '-14%', 'Login to get a discount'],
    ],
  ],
  [200508, ['7,900', 'baht', '12,000 baht', '-34%', 'Login to get a discount']],
  [BY_TREATMENT, ['1 treatment Price', '1,990', 'baht', '2,500 baht', '-20%', 'Login to get a discount']],
  [STARTING_PRICE, ['Starting at: ', '3,900 baht', 'Login to get a discount']],
];

const unit = { en: 'treatment', th: 'treatment', id: 'treatment' };

journey(
  'shows the price for each of the seven ways to sell a package',
  {
    ...startAtPackage(THREE_BRANCHES),
    before: async (sandbox) => {
      await sandbox.changePackage(STARTING_PRICE, { isStartingPrice: true });
      await sandbox.changePackage(BY_TREATMENT, { unit });
    },
  },
  async ({ page, openLink }) => {
    await page.getByText('At a Glance').waitFor();
    for (const [id, lines] of PRICES) {
      await openLink(packageLink(id));
      const text = lines.join('\n');
      await eventually(`${id}: ${text}`, async () => (await page.locator('body').innerText()).includes(text));
    }
  },
);

journey(
  'adds the visible package to the cart while the next one is loading',
  startAtPackage(FIRST),
  async ({ page, sandbox }) => {
    const title = (name: string) => page.getByRole('heading', { name, exact: true });
    const button = (name: string) => page.getByRole('button', { name, exact: true }).first();
    const read = async (path: string) => (await fetch(`${sandbox.url}/api/v3/${path}`)).json();
    const [first, second] = await Promise.all([FIRST, SECOND].map((id) => read(`packages/${id}`)));
    const bought = async () =>
      (await sandbox.requests('createCart')).map(({ body }) => (body as { package_ids: number[] }).package_ids);

    await title(first.data.attributes.title).waitFor();

    // One of the brand's branches offers another package.
    const branches = await read(`brands/${first.data.attributes.brand_id}/available_branches`);
    branches.data[0].attributes.package = { id: SECOND, name: 'The other package', price: 100, rebate: false };
    await sandbox.answerNext('getBrandBranches', { body: branches });
    await sandbox.answerNext('getProduct', { delay: 4000 });

    await page.getByText('Available at following locations').click();
    await page.getByRole('link', { name: 'The other package' }).click();
    await title(first.data.attributes.title).waitFor();
    await button('Add to Cart').click();
    await eventually('the package on screen is bought', async () => (await bought()).length > 0);
    assert.deepEqual(await bought(), [[FIRST]]);

    await title(second.data.attributes.title).waitFor();
    await button('Add to Cart').click();
    await eventually('then the other one', async () =>
      (await sandbox.requests('updatePackageCart')).some(({ path }) => path.endsWith(`/${SECOND}`)),
    );
  },
);

journey(
  'retries loading a package and its branches, and goes back from a branch to the package',
  {
    ...startAtPackage(THREE_BRANCHES),
    stored: { permission_location: 'true' },
    before: (sandbox) => sandbox.answerNext('getProduct', { status: 500, times: 2 }),
  },
  async ({ page, sandbox }) => {
    const retry = page.getByRole('button', { name: 'Retry' });
    await retry.click();
    const branches = page.getByRole('link', { name: 'Available Branches (3)' });
    await sandbox.answerNext('getProductBranches', { status: 500, times: 2 });
    await branches.click();
    await retry.click();
    await page.getByRole('heading', { name: 'All branches (3)' }).waitFor();
    const reads = await sandbox.requests('getProductBranches');
    assert.equal(reads.at(-1)?.query.user_location, '13.7563,100.5018');

    await page.getByRole('link', { name: / - / }).first().click();
    await page.getByRole('heading', { name: 'All branches (3)' }).waitFor({ state: 'detached' });
    await page.goBack();
    await branches.waitFor();
  },
);

journey(
  'keeps the package page’s scroll position when a guest signs in at the cart',
  startAtPackage(FIRST),
  async ({ page, sandbox }) => {
    const brand = page.getByRole('heading', { name: 'Brand', exact: true });
    const place = async () => Math.round((await brand.boundingBox())?.y ?? 0);
    const views = async () => (await sandbox.events('firebase')).filter(({ name }) => name === 'view_item').length;

    await brand.scrollIntoViewIfNeeded();
    const before = await place();
    await buyAsGuest(page);
    await payButton(page).click();
    await signIn(page);
    await eventually(
      'the package is read as the member',
      async () => (await sandbox.requests('getProduct')).length > 1,
    );
    await payButton(page).waitFor();
    await page.goBack();
    await page.getByRole('button', { name: 'Add to Cart', exact: true }).first().waitFor();
    assert.equal(await place(), before);
    assert.equal(await views(), 1);
  },
);
