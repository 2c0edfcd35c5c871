import { mockPhone } from '@/api/testing/mockPhone';
import { renderQueryHook } from '@/api/testing/renderQueryHook';

const MALI = { username: '7', password: '{"sessionSecret":"token"}' };

type UseIt = typeof import('./useNavigateToOfflinePayment').useNavigateToOfflinePayment;

const opened = async (entry: typeof MALI | null, given: Parameters<UseIt>[0]) => {
  mockPhone({ entry });
  const calls: unknown[] = [];
  jest.doMock('@/base/routes/navigation', () => ({ openRoute: (...call: unknown[]) => calls.push(call) }));
  const { useNavigateToOfflinePayment }: { useNavigateToOfflinePayment: UseIt } =
    require('./useNavigateToOfflinePayment');
  const screen = await renderQueryHook(() => useNavigateToOfflinePayment(given));
  screen.last().onPress();
  return calls;
};

test('a guest signs in first; a member’s bill opens with what is known', async () => {
  const params = { brand_id: '3' };
  expect(await opened(null, params)).toEqual([['sign_in_modal', { tab: 'sign_in' }]]);
  expect(await opened(MALI, params)).toEqual([['offline_payment', { screen: 'create', params }]]);
});
