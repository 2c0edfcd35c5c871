import { journey } from './support/journey';
import { openAt } from './support/packagePage';

journey('the second tap of a double tap isn’t for the page that comes up', openAt(201002), async ({ page }) => {
  await page.getByRole('button', { name: 'Cart', exact: true }).click();
  await page.getByText('Nothing to see here').waitFor();
  await page.waitForTimeout(500);
  const back = await page.getByRole('button', { name: 'Back' }).boundingBox();
  const [x, y] = [(back?.x ?? 0) + 15, (back?.y ?? 0) + 15];
  await page.touchscreen.tap(x, y);
  await page.touchscreen.tap(x, y);
  await page.getByRole('button', { name: 'Add to Cart' }).waitFor();
});
