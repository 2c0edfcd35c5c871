import type { Page } from 'playwright-core';

type Phone = { page: Page; openLink: (link: string) => Promise<unknown> };

/** Until a page stands, and takes a press. */
const STANDS = 600;

/** A notice opens another page, the air tracker; whoever has looked at it, for as long as something takes, goes back. */
export const lookElsewhere = async ({ page, openLink }: Phone, until?: Promise<unknown>) => {
  const elsewhere = page.getByText('PM 2.5 Tracker').filter({ visible: true });
  await openLink('korvelle://air_quality/tracker');
  await elsewhere.waitFor();
  await until;
  await page.waitForTimeout(STANDS);
  await page.keyboard.press('Escape');
  await elsewhere.waitFor({ state: 'detached' });
};
