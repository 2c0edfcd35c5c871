import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { eventually } from './support/eventually';
import { pressBack, tap } from './support/finger';
import { journey } from './support/journey';
import type { Sandbox } from './support/sandbox';
import { answerAlert, button, openedLinks, pullToRefresh, setVisibility, signIn } from './support/steps';

const link = 'korvelle://air_quality/tracker';
const CHIANG_MAI = { latitude: 18.7883, longitude: 98.9853 };
const PHUKET = { latitude: 7.8804, longitude: 98.3923 };
const QUESTION = 'I have questions about air quality and health.';

const eventsOf = async (sandbox: Sandbox, name: string) =>
  (await sandbox.events('posthog'))
    .filter((event) => event.name === `air_quality_tracker_${name}`)
    .map(({ payload }) => payload as Record<string, unknown>);

const requestedLatitudes = async (sandbox: Sandbox) =>
  (await sandbox.requests('airQuality/getAirVisualNearestCity')).map(({ query }) => Number(query.latitude));

/** Grants the permission as soon as the app asks for the position. */
const allowLocation = async (page: Page) => {
  await page.exposeFunction('allowLocation', () => page.context().grantPermissions(['geolocation']));
  await page.evaluate(() => {
    const { geolocation } = navigator;
    const read = geolocation.getCurrentPosition.bind(geolocation);
    const allow = Reflect.get(window, 'allowLocation') as () => Promise<void>;
    geolocation.getCurrentPosition = (...input) => {
      allow().then(() => read(...input));
    };
  });
};

journey(
  'the tracker shows the air in Bangkok until the user shares their location',
  { lang: 'en', link, permissions: null },
  async ({ page, sandbox }) => {
    await page.context().setGeolocation(CHIANG_MAI);
    await allowLocation(page);
    await page.getByText('Bangkok').waitFor();
    assert.deepEqual(await requestedLatitudes(sandbox), [13.7563]);

    // The app asks for the location only after its question about notifications is closed.
    await page.getByRole('heading', { name: 'Don’t miss out on exclusive specials!' }).waitFor();
    await pressBack(page);
    await page.getByRole('heading', { name: 'Enable location authorization' }).waitFor();
    await sandbox.answerNext('airQuality/getAirVisualNearestCity', { delay: 1500 });
    await tap(page.getByRole('dialog').getByRole('button', { name: 'Enable Now' }));
    await page.getByText('Getting air quality data...').waitFor();
    await page.getByText('Chiang Mai').first().waitFor();
    assert.deepEqual(await requestedLatitudes(sandbox), [13.7563, CHIANG_MAI.latitude]);
    await eventually('the view is tracked', async () => (await eventsOf(sandbox, 'homescreen_view')).length > 0);
    const [view, ...others] = await eventsOf(sandbox, 'homescreen_view');
    assert.deepEqual(others, []);
    assert.equal(view?.user_lat, CHIANG_MAI.latitude);
    assert.equal(view?.user_location, 'Chiang Mai');

    await sandbox.answerNext('airQuality/getAIRecommendations', { status: 500, times: 3 });
    await tap(button(page, 'Get a more detailed recommendation'));
    await page.getByText('Unable to load analysis').waitFor();
    await tap(button(page, 'Try Again'), { times: 3 });
    await page.getByRole('heading', { name: 'The air in Chiang Mai' }).waitFor();
    assert.equal((await sandbox.requests('airQuality/getAIRecommendations')).length, 4);

    // The app remembers the place, until the user has travelled.
    await page.reload();
    await page.getByText('Chiang Mai').first().waitFor();
    await page.context().setGeolocation(PHUKET);
    await pullToRefresh(page);
    await page.getByText('Phuket').first().waitFor();
  },
);

const pins = (page: Page) => page.getByRole('button', { name: / AQI (\d+|\?)$/ });
const searches = async (sandbox: Sandbox) => (await sandbox.requests('airQuality/getPlacesByMap')).length;

const openStations = async (page: Page, sandbox: Sandbox) => {
  await pins(page).first().waitFor();
  await pins(page).first().dispatchEvent('click');
  await page.getByRole('heading', { name: /^Station: / }).waitFor();
  assert.equal(await page.getByText('Air Quality Index Map').count(), 0);
  await tap(page.getByRole('dialog').last().getByRole('button', { name: 'Close', exact: true }));
  await page.getByRole('heading', { name: /^Station: / }).waitFor({ state: 'detached' });

  // A press on the small map itself, beside its pins and its button.
  const tile = await button(page, 'Air Quality Index Map').boundingBox();
  assert.ok(tile);
  await page.waitForTimeout(500);
  await page.touchscreen.tap(tile.x - 90, tile.y + 15);
  await page.getByText('Air Quality Index Map').waitFor();
  await eventually('the large map is searched', async () => (await searches(sandbox)) === 2);
};

journey('a user asks the assistant from the map of stations', { lang: 'en', link }, async ({ page, sandbox }) => {
  await openStations(page, sandbox);
  await page
    .getByRole('button', { name: /AQI \?$/ })
    .first()
    .waitFor();
  const before = await pins(page).count();
  // Waits until the map has stopped moving.
  await page.waitForTimeout(1000);

  await page.mouse.move(300, 300);
  await page.mouse.down();
  await page.mouse.move(120, 300, { steps: 8 });
  await page.mouse.up();
  await page.waitForTimeout(500);
  assert.equal(await searches(sandbox), 2);
  await eventually('the new part is searched', async () => (await searches(sandbox)) === 3);
  assert.ok((await pins(page).count()) >= before);

  await pins(page).last().dispatchEvent('click');
  await tap(
    page
      .getByRole('dialog')
      .last()
      .getByRole('button', { name: /^Ask Ruvo AI/ }),
    { times: 2 },
  );
  await page.getByPlaceholder('Ask anything you want...').waitFor();
  assert.equal(await page.getByPlaceholder('Ask anything you want...').inputValue(), QUESTION);
  await page.getByText('Air Quality Index Map').waitFor({ state: 'detached' });
});

journey(
  'the question opens in WhatsApp if the AI chat is disabled',
  { country: 'id', lang: 'en', link: 'tavoro-id://air_quality/tracker', permissions: ['notifications'] },
  async ({ page, sandbox }) => {
    await page.getByText('Jakarta').first().waitFor();
    await tap(button(page, /^Ask Ruvo AI/));
    await eventually('WhatsApp is opened', async () => {
      const [opened = ''] = await openedLinks(sandbox);
      return opened.startsWith('whatsapp://') && opened.endsWith(QUESTION);
    });
  },
);

const leaveAndReturn = async (page: Page) => {
  await setVisibility(page, 'hidden');
  await setVisibility(page, 'visible');
};

const toggle = (page: Page, name: string) => page.getByRole('switch', { name });
const isOn = (page: Page, name: string) => toggle(page, name).getAttribute('aria-checked');

journey(
  'updates the air when the app returns, and needs no reading to show the map',
  { lang: 'en', link, before: (sandbox) => sandbox.changeTool('airQuality', { aqi: 42 }) },
  async ({ page, sandbox }) => {
    await button(page, 'US AQI* 42').waitFor();
    const noReading = { body: { status: 'ok' } };
    await sandbox.answerNext('airQuality/getAirVisualNearestCity', noReading);
    await page.clock.install();
    await page.reload();
    await button(page, 'Air Quality Index Map').waitFor();
    /** The phone's timers stop while the app is away. */
    const returnAfter = async (hours: number) => {
      await page.clock.setSystemTime(Date.now() + hours * 3_600_000);
      await leaveAndReturn(page);
    };
    await returnAfter(1);
    await button(page, 'US AQI* 42').waitFor();
    await sandbox.changeTool('airQuality', { aqi: 277 });
    const before = (await requestedLatitudes(sandbox)).length;
    await sandbox.answerNext('airQuality/getAirVisualNearestCity', noReading);
    await returnAfter(2);
    await eventually('the app has asked again', async () => (await requestedLatitudes(sandbox)).length > before);
    await page.waitForTimeout(500);
    await button(page, 'US AQI* 42').waitFor();
    await returnAfter(3);
    await button(page, 'US AQI* 277').waitFor();
  },
);

journey('a user confirms a phone number and an email for alerts', { lang: 'en', link }, async ({ page, sandbox }) => {
  const person = async () => Object.values((await sandbox.tool('airQuality')).people)[0];
  await page.context().setGeolocation(CHIANG_MAI);
  await tap(button(page, 'Notification Settings'));

  await tap(toggle(page, 'Daily Updates'));
  await tap(button(page, /Select Daily Update Time/));
  await page.getByRole('radiogroup', { name: 'Hour' }).getByRole('radio', { name: '07' }).click();
  await page.getByRole('radiogroup', { name: 'Minute' }).getByRole('radio', { name: '05' }).click();
  await page.waitForTimeout(500);
  await tap(button(page, 'Confirm'));
  await button(page, /07:05/).waitFor();

  await tap(toggle(page, 'SMS reminders'));
  await page.getByRole('textbox', { name: 'Mobile phone number' }).fill('0812345678');
  assert.equal(await isOn(page, 'SMS reminders'), 'false');
  await tap(button(page, 'Send Verification SMS'), { times: 3 });
  await answerAlert(page, 'Got it');
  await page.getByText('Pending verification...').waitFor();
  const { messages } = await sandbox.tool('airQuality');
  assert.deepEqual(
    messages.map(({ to }) => to),
    ['0812345678'],
  );

  await fetch(`${sandbox.url}/air-alerts/${messages[0]?.code}`);
  await leaveAndReturn(page);
  await page.getByText('SMS Verification Complete!').waitFor();
  await answerAlert(page, 'OK');
  await page.getByText('Confirmed: 0812345678').waitFor();
  assert.equal(await isOn(page, 'SMS reminders'), 'true');

  await sandbox.answerNext('airQuality/saveAlertSettings', { status: 500 });
  await tap(button(page, 'Save Settings'));
  await page.getByText('Settings Saved Locally').waitFor();
  await answerAlert(page, 'OK');
  assert.equal((await person())?.settings, undefined);

  await tap(button(page, 'Save Settings'), { times: 3 });
  await page.getByText('Settings saved! Monitoring air quality in Chiang Mai').waitFor();
  await answerAlert(page, 'OK');
  await page.getByText('Notification Preferences').waitFor({ state: 'detached' });
  assert.equal((await sandbox.requests('airQuality/saveAlertSettings')).length, 2);
  const { settings, place } = (await person()) ?? {};
  assert.equal(settings?.notifications.dailyUpdateTime, '07:05');
  assert.equal(settings?.channels.smsNumber, '0812345678');
  assert.deepEqual(place, { lat: CHIANG_MAI.latitude, lon: CHIANG_MAI.longitude, name: 'Chiang Mai' });
  await page.getByText('Chiang Mai').first().waitFor();

  await page.reload();
  await tap(button(page, 'Notification Settings'));
  await page.getByText('Confirmed: 0812345678').waitFor();
  await button(page, /07:05/).waitFor();
  assert.equal(await isOn(page, 'SMS reminders'), 'true');

  // An address that is confirmed only after the settings were saved must get the alerts, too.
  await tap(toggle(page, 'Email reminders'));
  await page.getByRole('textbox', { name: 'Email address' }).fill('mali@example.com');
  await tap(button(page, 'Send Verification Email'));
  await answerAlert(page, 'Got it');
  await tap(button(page, 'Save Settings'));
  await answerAlert(page, 'OK');
  await page.getByText('Notification Preferences').waitFor({ state: 'detached' });
  await fetch(`${sandbox.url}/air-alerts/${(await sandbox.tool('airQuality')).messages[1]?.code}`);
  // Android has ended the app while the user was reading the email.
  await page.reload();
  await answerAlert(page, 'OK');
  await eventually('the service has the email address', async () => {
    const { channels, location } = (await person())?.settings ?? {};
    return channels?.emailReminders === true && channels.smsReminders && location?.name === 'Chiang Mai';
  });
});

journey(
  "an expired session hides a member's alert settings until they sign in again",
  {
    lang: 'en',
    link: 'korvelle://tab_profile',
    before: (sandbox) => sandbox.changeTool('airQuality', { aqi: 277 }),
  },
  async ({ page, sandbox, openLink }) => {
    await signIn(page);
    await page.getByText('Mali Srisuk').waitFor();
    await openLink(link);
    const worsening = page.getByRole('switch', { name: /Worsening/ });
    await tap(button(page, 'Notification Settings'));
    await tap(worsening);
    await tap(button(page, 'Save Settings'), { times: 3, apart: 250 });
    await page.getByText(/You will get no alerts yet/).waitFor();
    await answerAlert(page, 'OK');
    await worsening.waitFor({ state: 'detached' });

    const isAlerting = async () => {
      await tap(button(page, 'Notification Settings'));
      const isOn = await worsening.isChecked();
      await pressBack(page);
      await worsening.waitFor({ state: 'detached' });
      return isOn;
    };
    const offer = page.getByText('Log in to continue').last();
    const endSession = async () => {
      await sandbox.revokeTokens();
      await openLink('korvelle://order/list');
      await page.getByPlaceholder('Type phone number').waitFor();
      await pressBack(page);
      await offer.waitFor();
      await pressBack(page);
      await offer.waitFor();
    };

    await endSession();
    await tap(page.getByRole('button', { name: 'Login' }).last());
    await signIn(page);
    assert.equal(await isAlerting(), true);
    // The small map was hidden and had no size: it must still be centred on the user.
    const corner = await button(page, 'Air Quality Index Map').boundingBox();
    const pin = await page.getByText('277', { exact: true }).nth(1).boundingBox();
    assert.ok(corner && pin);
    assert.ok(pin.x < corner.x && pin.y > corner.y + corner.height, 'the pin stands in the middle of the map');

    await endSession();
    await pressBack(page);
    await openLink(link);
    // Users who decline to sign in go on as guests.
    await page.getByPlaceholder('Type phone number').waitFor();
    await pressBack(page);
    assert.equal(await isAlerting(), false);
    await openLink('korvelle://sign_in');
    await signIn(page);
    assert.equal(await isAlerting(), true);
  },
);
