import { createRequestHandler } from '../../requestHandler';
import { createWorld } from '../../world/world';
import { PERIOD_BATCH_KEY } from './periodState';
import { periodSideRoutes, periodTracker } from './periodTracker';

const world = createWorld('th');
const { answer } = createRequestHandler([...periodTracker.routesNamed('periodTracker'), ...periodSideRoutes], world);

const fetchHere = (address: string, init?: RequestInit) => {
  const request = new Request(address, init);
  return answer(request, new URL(request.url));
};

const ask = async (method: string, path: string, sent?: object) => {
  const body = sent instanceof FormData ? sent : JSON.stringify(sent);
  const response = await fetchHere(`http://box/functions/${path}`, { method, body });
  return { status: response.status, ...(await response.json()) };
};

const log = (userId: string, date: string, fields: object = {}) =>
  ask('POST', 'periodTrackerCrud/entries', {
    userId,
    date,
    type: 'period',
    metadata: { isPeriodStart: true },
    ...fields,
  });

test('lists the newest entry first, exports entries, and lets only their owner delete them', async () => {
  const { entry } = await log('mali', '2026-03-09', { comments: 'Cramps, "again"' });
  await log('mali', '2026-02-09');
  await log('nok', '2026-02-10');
  const dates = async () =>
    (await ask('GET', 'periodTrackerCrud/entries?userId=mali')).entries.map((one: { date: string }) => one.date);
  expect(await dates()).toEqual(['2026-03-09', '2026-02-09']);
  expect(await ask('DELETE', `periodTrackerCrud/entries/${entry.id}`, { userId: 'nok' })).toMatchObject({
    status: 404,
  });
  const { csv } = await ask('GET', 'periodTrackerCrud/export-csv?userId=mali');
  expect(csv).toContain('"Cramps, ""again"""');
  await ask('DELETE', `periodTrackerCrud/entries/${entry.id}`, { userId: 'mali' });
  expect(await dates()).toEqual(['2026-02-09']);
});

test('updates predictions only with the key, and after three periods', async () => {
  const update = (key: string) => ask('GET', `periodTrackerBatchPredictions/?key=${key}&userId=fon`);
  expect(await update('guess')).toMatchObject({ status: 403 });
  for (const day of ['2026-01-01', '2026-01-29']) await log('fon', day);
  expect((await update(PERIOD_BATCH_KEY)).results.details).toMatchObject([{ status: 'skipped' }]);
  await log('fon', '2026-02-26');
  const [{ predictionsCount }] = (await update(PERIOD_BATCH_KEY)).results.details;
  const [again] = (await update(PERIOD_BATCH_KEY)).results.details;
  expect(predictionsCount).toBeGreaterThan(20);
  expect(again.predictionsCount).toBe(predictionsCount);
  expect((await ask('GET', 'periodTrackerCrud/entries?userId=fon')).entries).toHaveLength(3 + predictionsCount);
});

test('a photo’s URL expires, only its owner gets a report, and it is deleted with their data', async () => {
  const form = new FormData();
  form.append('image', new File([Uint8Array.of(1, 2, 3)], 'photo.jpg', { type: 'image/jpeg' }));
  form.append('userId', 'ploy');
  const { imageName, imageUrl } = await ask('POST', 'periodTrackerImageUpload', form);
  const photo = { imageName, imageUrl };
  expect((await fetchHere(imageUrl)).status).toBe(200);
  expect(await ask('POST', 'periodTrackerAnalyzeVaginalDischarge/', { ...photo, userId: 'nok' })).toMatchObject({
    status: 404,
  });
  const { analysis } = await ask('POST', 'periodTrackerAnalyzeVaginalDischarge/', { ...photo, userId: 'ploy' });
  const { entries } = await ask('GET', 'periodTrackerCrud/entries?userId=ploy');
  expect(entries).toMatchObject([{ type: 'discharge_analysis', metadata: { riskLevel: analysis.riskLevel } }]);

  world.clock.moveTo(new Date(Date.now() + 2 * 3_600_000));
  expect((await fetchHere(imageUrl)).status).toBe(403);
  const renew = () => ask('POST', 'periodTrackerRefreshImageUrl/', { imageName, userId: 'ploy' });
  expect((await fetchHere((await renew()).imageUrl)).status).toBe(200);
  const { deletionSummary } = await ask('DELETE', 'periodTrackerCrud/users/entries-and-chat?userId=ploy');
  expect(deletionSummary).toMatchObject({ entriesDeleted: 0, dischargeAnalysesDeleted: 1 });
  expect(await renew()).toMatchObject({ success: false });
});
