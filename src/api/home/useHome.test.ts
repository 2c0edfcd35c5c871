/*
 * Checks that `refetchHome` keeps the cached first page when the new answer has no layout.
 */
import { mockPhone } from '../testing/mockPhone';

test('an incomplete response to a refresh doesn’t remove the home’s layout', async () => {
  const layout = { app_home_screen: { data: { attributes: { greeting_message: 'Hello' } } } };
  const phone = mockPhone({ marketplace: () => ({ data: [], meta: layout }) });
  const { prefetchHome, refetchHome }: typeof import('./useHome') = require('./useHome');
  const { queryClient }: typeof import('../queryClient') = require('../queryClient');
  await prefetchHome();
  // Two minutes later the data is older than the cache time of 60 seconds. Otherwise `refetchHome`
  // would return without the second request.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 120_000);
  phone.marketplace = () => ({ data: [] });
  await refetchHome();
  expect(phone.requests).toHaveLength(2);
  expect(queryClient.getQueryData(['home', 'empty_user_location'])).toMatchObject({ pages: [{ meta: layout }] });
  queryClient.clear();
});
