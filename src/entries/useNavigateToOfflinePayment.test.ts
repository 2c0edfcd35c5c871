import { openScreen } from '@/api/testing/openScreen';
import { startPhone } from '@/api/testing/startPhone';

const MALI = { username: '7', password: '{"sessionSecret":"token"}' };

type UseIt = typeof import('./useNavigateToOfflinePayment').useNavigateToOfflinePayment;

const opened = async (entry: typeof MALI | null, given: Parameters<UseIt>[0]) => {
  startPhone({ entry });
  const calls: unknown[] = [];
  jest.doMock('@/base/routes/moves', () => ({ open: (...call: unknown[]) => calls.push(call) }));
  const { useNavigateToOfflinePayment }: { useNavigateToOfflinePayment: UseIt } =
    require('./useNavigateToOfflinePayment');
  const screen = await openScreen(() => useNavigateToOfflinePayment(given));
  screen.last().onPress();
  return calls;
};

test('a guest signs in first; a member’s bill opens with what is known', async () => {
  const params = { brand_id: '3' };
  expect(await opened(null, params)).toEqual([['sign_in_modal', { tab: 'sign_in' }]]);
  expect(await opened(MALI, params)).toEqual([['offline_payment', { screen: 'create', params }]]);
});
