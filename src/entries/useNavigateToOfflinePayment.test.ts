import { mockPhone } from '@/api/testing/mockPhone';
import { renderQueryHook } from '@/api/testing/renderQueryHook';

const MALI = { username: '7', password: '{"sessionSecret":"token"}' };

type Hook = typeof import('./useNavigateToOfflinePayment').useNavigateToOfflinePayment;

const opened = async (entry: typeof MALI | null, params: Parameters<Hook>[0]) => {
  mockPhone({ entry });
  const calls: unknown[] = [];
  jest.doMock('@/base/routes/navigation', () => ({ openRoute: (...call: unknown[]) => calls.push(call) }));
  const { useNavigateToOfflinePayment }: { useNavigateToOfflinePayment: Hook } =
    require('./useNavigateToOfflinePayment');
  const screen = await renderQueryHook(() => useNavigateToOfflinePayment(params));
  screen.last().onPress();
  return calls;
};

test('asks guests to sign in, and opens the payment with its parameters for members', async () => {
  const params = { brand_id: '3' };
  expect(await opened(null, params)).toEqual([['sign_in_modal', { tab: 'sign_in' }]]);
  expect(await opened(MALI, params)).toEqual([['offline_payment', { screen: 'create', params }]]);
});
