import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { eventually } from './support/eventually';
import { journey } from './support/journey';
import { button, openProfile } from './support/steps';

const askForCode = async (page: Page, mobile: string) => {
  await button(page, 'Change').click();
  await page.getByPlaceholder('Type phone number').fill(mobile);
  await button(page, 'Send OTP').click();
  await page.getByText(/Send again/).waitFor();
};

const setup = { lang: 'en', link: 'korvelle://sign_in' };

journey('a member changes their name and phone number, and stays signed in', setup, async ({ page, sandbox }) => {
  await openProfile(page);
  await button(page, 'Settings').click();
  await button(page, 'Personal Information').click();
  await sandbox.answerNext('updateUserInfo', { delay: 2000 });
  await page.getByLabel('Legal first name').fill('Malee');
  await button(page, 'Update Information').click();
  await page.goBack();
  await button(page, 'Personal Information').click();
  await page.getByLabel('Legal last name').fill('Lee');
  await eventually('the saved first name is shown', async () => {
    return (await page.getByLabel('Legal first name').inputValue()) === 'Malee';
  });
  await button(page, 'Update Information').click();
  await page.getByText('Hi Malee Lee!').waitFor({ state: 'attached' });

  await askForCode(page, '081 234 5678');
  await page.getByLabel('OTP code').fill(await sandbox.lastCode('0812345678'));
  const before = (await sandbox.requests('getUser')).at(-1)?.headers.authorization;
  await button(page, 'Submit').click();
  await page.getByText('081-234-5678').first().waitFor();
  const after = (await sandbox.requests('getUser')).at(-1)?.headers.authorization;
  assert.notEqual(after, before);

  // Confirming the same number again changes nothing, but closes the window, too.
  await askForCode(page, '081 234 5678');
  await page.getByLabel('OTP code').fill(await sandbox.lastCode('0812345678'));
  await button(page, 'Submit').click();
  await page.getByText('Current phone number').waitFor({ state: 'detached' });
});

journey('a new language survives a restart, and signing out deletes user data', setup, async ({ page, sandbox }) => {
  await openProfile(page);
  await button(page, 'Settings').click();
  await button(page, /^Language/).click();
  await page.getByText('Thai', { exact: true }).last().click();
  await page.getByText('การตั้งค่า').waitFor();
  await page.goto(sandbox.url);
  await page.getByRole('tab', { name: 'โปรไฟล์' }).click();
  await button(page, 'การตั้งค่า').click();
  // As if the user had opened a health tool on an earlier day.
  await page.evaluate(() => localStorage.setItem('fast:water_reminder_settings', '"{}"'));
  await button(page, 'ออกจากระบบ').click();
  await page.getByRole('tab', { name: 'หน้าแรก' }).waitFor();
  assert.equal(await page.evaluate(() => localStorage.getItem('fast:water_reminder_settings')), null);
  assert.equal((await sandbox.requests('authLogout')).length, 1);
  await page.getByRole('tab', { name: 'โปรไฟล์' }).click();
  await page.getByPlaceholder('กรอกเบอร์โทรศัพท์').waitFor();
});

journey('a phone number change that completes after the sign-out signs nobody in', setup, async ({ page, sandbox }) => {
  await openProfile(page);
  await button(page, 'Settings').click();
  await button(page, 'Personal Information').click();
  await askForCode(page, '081 234 5678');
  await page.getByLabel('OTP code').fill(await sandbox.lastCode('0812345678'));
  // The marketplace changes the number at once, but its response is held back until after the sign-out.
  let release = () => {};
  const released = new Promise<void>((done) => (release = done));
  const isUpdate = (url: URL) => /\/users\/\d+$/.test(url.pathname) && url.searchParams.has('code');
  await page.route(isUpdate, async (route) => {
    const response = await route.fetch();
    assert.ok((await response.json()).new_token);
    await released;
    await route.fulfill({ response });
  });
  const lateResponse = page.waitForResponse((response) => isUpdate(new URL(response.url())));
  await button(page, 'Submit').click();
  await page.getByText('Change phone number').waitFor();
  await page.keyboard.press('Escape');
  await page.getByText('Change phone number').waitFor({ state: 'detached' });
  await button(page, 'Back').click();
  await button(page, 'Log out').click();
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  release();
  await (await lateResponse).finished();
  await page.waitForTimeout(500);
  await page.goto(sandbox.url);
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByPlaceholder('Type phone number').waitFor();
});
