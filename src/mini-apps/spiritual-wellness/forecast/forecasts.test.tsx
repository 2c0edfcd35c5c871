import { startOfToday } from 'date-fns/startOfToday';
import { MockRefusal, mockPhone } from '@/api/testing/mockPhone';
import { renderQueryHook } from '@/api/testing/renderQueryHook';

const said = (forecast?: string) => ({ sign: 'Leo', date: '', forecast });

/** Opens Leo's daily forecast. `seen` lists what was on the screen: "..." while loading, and then the texts. */
const openLeo = async (answer: (isForOneSign: boolean) => unknown) => {
  const phone = mockPhone({
    marketplace: async ({ path }) => {
      const isForOneSign = path.includes('sign=Leo');
      if (!isForOneSign) await new Promise((done) => setTimeout(done, 50));
      return answer(isForOneSign);
    },
  });
  const { fastKeyValueStore: store }: typeof import('@/platform/storage/fastKeyValueStore') =
    require('@/platform/storage/fastKeyValueStore');
  store.set('spiritual_wellness_daily_forecasts', JSON.stringify({ Leo: said('Yesterday’s'), Virgo: said('Old') }));
  const { useSignForecast }: typeof import('./forecasts') = require('./forecasts');
  const seen: string[] = [];
  const screen = await renderQueryHook(() => {
    const forecast = useSignForecast('daily', 'Leo', startOfToday(), 'en');
    const shown = forecast.isLoading ? '...' : forecast.text;
    if (seen.at(-1) !== shown) seen.push(shown);
    return forecast;
  });
  const kept = JSON.parse(store.getString('spiritual_wellness_daily_forecasts') ?? '');
  return { seen, kept, screen, phone };
};

const success = (forecasts: object) => ({ success: true, forecasts });

test.each<[string, (isForOneSign: boolean) => unknown, string[], string]>([
  [
    'shows the response for the sign first, and then the one for all signs',
    (isForOneSign) => success({ Leo: said(isForOneSign ? 'Leo’s' : 'Everybody’s') }),
    ['...', 'Leo’s', 'Everybody’s'],
    'Everybody’s',
  ],
  ['shows the stored forecast if the requests fail', () => new MockRefusal(500), ['...', 'Yesterday’s'], 'Yesterday’s'],
  [
    'keeps the sign’s text if the response for all signs has none',
    (isForOneSign) => success(isForOneSign ? { Leo: said('Leo’s') } : { Leo: said('') }),
    ['...', 'Leo’s'],
    'Leo’s',
  ],
])('%s', async (_, answer, steps, last) => {
  const { seen, kept, phone } = await openLeo(answer);
  expect(seen).toEqual(steps);
  expect([kept.Leo.forecast, kept.Virgo.forecast]).toEqual([last, 'Old']);
  expect(phone.requests.length).toBeLessThanOrEqual(2);
});
