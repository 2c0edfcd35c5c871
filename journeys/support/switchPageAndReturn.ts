import type { Page } from 'playwright-core';
import { pressBack } from './finger';

type Phone = { page: Page; openLink: (link: string) => Promise<unknown> };

/** A notification opens another page, the air tracker. The user stays there until `until` resolves, and goes back. */
export const switchPageAndReturn = async ({ page, openLink }: Phone, until?: Promise<unknown>) => {
  const elsewhere = page.getByText('PM 2.5 Tracker').filter({ visible: true });
  await openLink('korvelle://air_quality/tracker');
  await elsewhere.waitFor();
  await until;
  await pressBack(page);
  await elsewhere.waitFor({ state: 'detached' });
};
