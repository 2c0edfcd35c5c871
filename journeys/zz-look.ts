import { chromium } from 'playwright-core';
import { startSandbox } from '/work/main/journeys/support/sandbox';
import { createAsker } from '/work/main/sandbox/asking';
import * as support from '/work/main/journeys/support/chromium';
const run = async () => {
  console.log(Object.keys(support));
  const sandbox = await startSandbox();
  try {
    const guest = createAsker(sandbox.url);
    const { token } = await guest.ask('authCheckOtp', { params: { mobile: '5550123467' }, queries: { code: '1234' } });
    const member = createAsker(sandbox.url, token);
    const order = async (mode: string, ids: number[]) => {
      const { slug } = (await member.ask('createCart', { body: { package_ids: ids } })).data.attributes;
      return (await member.ask('createOrder', { queries: { cart_url: slug, payment_mode: mode } })).data.attributes;
    };
    const qr = await order('qr_code', [200101, 200106]);
    const card = await order('regular', [200104]);
    const browser = await (support as any).launchChromium();
    const context = await browser.newContext({ viewport: { width: 358, height: 620 }, deviceScaleFactor: 2, locale: 'en-US' });
    const page = await context.newPage();
    page.on('console', (m: any) => console.log('console', m.text()));
    page.on('pageerror', (m: any) => console.log('error', m));
    await page.goto(qr.payment_link!);
    await page.screenshot({ path: '/tmp/gw-en-qr.png', fullPage: true });
    await page.evaluate(() => localStorage.setItem('lang', 'th'));
    await page.goto(card.payment_link!);
    await page.screenshot({ path: '/tmp/gw-th-card.png', fullPage: true });
    await page.goto(`${sandbox.url}/documents/orders/${(await sandbox.orders())[4]!.slug}`);
    await page.screenshot({ path: '/tmp/doc.png' });
    const { access_url } = await member.ask('getPharmacyChat');
    await page.goto(access_url);
    await page.getByRole('textbox').fill('ไอมา 3 วัน');
    await page.getByRole('button').click();
    await page.waitForTimeout(1200);
    await page.screenshot({ path: '/tmp/pharm.png' });
    // in a frame of the same origin, as the app shows it
    await page.goto(`${sandbox.url}/pharmacy/x`);
    await page.evaluate((url: string) => {
      document.body.innerHTML = '<iframe style="width:100%;height:600px"></iframe>';
      const frame = document.querySelector('iframe')!;
      frame.onload = () => {
        const inner = frame.contentWindow as any;
        inner.navigation.addEventListener('navigate', (event: any) => {
          console.log('navigate', event.destination.url);
          if (!event.destination.url.startsWith('http')) event.preventDefault();
        });
      };
      frame.src = url;
    }, card.payment_link!);
    await page.waitForTimeout(500);
    await page.frameLocator('iframe').getByRole('button').first().click();
    await page.waitForTimeout(1000);
    await browser.close();
  } finally { sandbox.stop(); }
};
run().catch((e) => { console.error(e); process.exit(1); });
