import { MockRefusal, mockPhone } from '@/api/testing/mockPhone';
import { renderQueryHook } from '@/api/testing/renderQueryHook';

const card = { name: 'Matahari', nameEn: 'The Sun', position: 'Masa kini', imageUrl: '' };
const PHONE = { device_session: '{"id":"phone"}' };
const day = (ago: number) => new Date(Date.now() - ago * 86_400_000).toISOString().slice(0, 10);

const openTool = async (kept: Record<string, string | number>) => {
  const {
    fastKeyValueStore,
  }: typeof import('@/platform/storage/fastKeyValueStore') = require('@/platform/storage/fastKeyValueStore');
  for (const [key, value] of Object.entries(kept)) fastKeyValueStore.set(`spiritual_wellness_${key}`, value);
  const { useTarotReadings }: typeof import('./useTarotReadings') = require('./useTarotReadings');
  const { useHealthUser }: typeof import('@/mini-app-shared/healthUser') = require('@/mini-app-shared/healthUser');
  const screen = await renderQueryHook(() => ({ user: useHealthUser(), ...useTarotReadings('phone') }));
  const read = (key: string) => fastKeyValueStore.getString(`spiritual_wellness_${key}`);
  return { screen, read };
};

test('allows 100 readings a day, and doesn’t count failed ones', async () => {
  const answers: unknown[] = [
    new MockRefusal(500),
    { success: false },
    { success: true, spreadType: 'single' },
    { success: true, spreadType: 'single', cards: [card] },
  ];
  const phone = mockPhone({ stored: PHONE, marketplace: () => answers.shift() });
  require('@/app/texts');
  const { screen } = await openTool({ tarot_count: 99, tarot_count_date: day(0) });
  const draw = () => screen.last().generate('single');

  for (let failure = 0; failure < 3; failure += 1) await expect(draw()).rejects.toThrow();
  expect(screen.last().count).toBe(99);
  const drawn = draw();
  await screen.during(() => drawn);
  expect(await drawn).toMatchObject({ cards: [{ ...card, meaning: '' }] });
  expect(screen.last().count).toBe(100);
  expect(phone.requests.at(-1)?.body).toEqual({ userId: 'phone', spreadType: 'single', language: expect.any(String) });

  await expect(draw()).rejects.toThrow('today');
  expect(phone.requests).toHaveLength(4);
});

test('starts at 0 on a new day, or if the stored count is invalid', async () => {
  mockPhone({ stored: PHONE });
  const { screen, read } = await openTool({ tarot_count: 100, tarot_count_date: day(1) });
  expect(screen.last().count).toBe(0);
  expect([read('tarot_count'), read('tarot_count_date')]).toEqual([0, day(0)]);
  expect((await openTool({ tarot_count: 'many' })).screen.last().count).toBe(0);
});
