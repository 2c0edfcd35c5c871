import assert from 'node:assert/strict';
import { journey } from './support/journey';
import { button } from './support/steps';

/** On the feed's second page. Sold at one branch, so it goes into the cart without a question. */
const ALLERGY_TEST = 'ทดสอบภูมิแพ้ผิวหนัง ฝุ่นและเกสร';

journey(
  'a user scrolls past a failed page of the feed, and adds a package to the cart',
  { lang: 'en' },
  async ({ page, sandbox }) => {
    const greeting = page.getByRole('heading').first();
    const card = page.getByRole('link', { name: ALLERGY_TEST });
    const pages = async () => (await sandbox.requests('getHome')).map(({ query }) => query.page);
    const retry = button(page, 'Retry');
    const scrollUntil = async (condition: () => Promise<boolean>) => {
      for (let turn = 0; turn < 100 && !(await condition()); turn += 1) {
        await page.mouse.wheel(0, 400);
        await page.waitForTimeout(150);
      }
    };

    await greeting.waitFor();
    assert.deepEqual(await pages(), ['1']);
    await sandbox.answerNext('getHome', { status: 500, times: 99 });
    await page.mouse.move(195, 600);
    await scrollUntil(() => retry.isVisible());
    await sandbox.reset();
    await scrollUntil(async () => {
      // The end of the list retries by itself, too: the button may disappear before the click.
      await retry.click({ timeout: 500 }).catch(() => {});
      return (await card.count()) > 0;
    });
    assert.equal((await pages())[0], '2');

    await card.click();
    await button(page, 'Add to Cart').click();
    const [chosen] = (await sandbox.events('firebase')).filter(({ name }) => name === 'select_item');
    assert.match(JSON.stringify(chosen), /"item_list_id":"feed_products_home"/);
    assert.equal((await sandbox.requests('getProduct')).length, 1);

    // The package is still in the cart when the app starts again.
    await button(page, 'Go to your shopping cart').waitFor();
    await page.goto(sandbox.url);
    await page.getByRole('button', { name: 'Cart' }).getByText('1', { exact: true }).waitFor();
  },
);

journey(
  "the home offers a retry if it can't be loaded",
  { lang: 'en', before: (sandbox) => sandbox.answerNext('getHome', { status: 500, times: 9 }) },
  async ({ page, sandbox }) => {
    await button(page, 'Retry').waitFor({ timeout: 30_000 });
    await sandbox.reset();
    await button(page, 'Retry').click();
    await page.getByRole('link', { name: /./ }).first().waitFor();
  },
);
