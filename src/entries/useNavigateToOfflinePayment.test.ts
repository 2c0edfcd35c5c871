import { openScreen } from '@/api/testing/openScreen';
import { startPhone } from '@/api/testing/startPhone';

const MALI = { username: '7', password: '{"sessionSecret":"token"}' };

type UseIt = typeof import('./useNavigateToOfflinePayment').useNavigateToOfflinePayment;

const opened = async (
  entry: typeof MALI | null,
  given: Parameters<UseIt>[0],
  press: (actions: ReturnType<UseIt>) => void = ({ onPress }) => onPress(),
) => {
  startPhone({ entry });
  const calls: unknown[] = [];
  jest.doMock('@/base/routes/moves', () => ({ open: (...call: unknown[]) => calls.push(call) }));
  const { useNavigateToOfflinePayment }: { useNavigateToOfflinePayment: UseIt } =
    require('./useNavigateToOfflinePayment');
  const screen = await openScreen(() => useNavigateToOfflinePayment(given));
  press(screen.last());
  return calls;
};

test('a guest signs in first', async () => {
  expect(await opened(null, { brand_id: '3' })).toEqual([['sign_in_modal', { tab: 'sign_in' }]]);
});

const withStep =
  (consumption: number) =>
  ({ onPressWithStep }: ReturnType<UseIt>) =>
    onPressWithStep('12', consumption);

test.each([
  ['nothing', undefined, undefined, {}],
  [
    'the brand',
    { branch_id: '', brand_id: '3', skipBranchSelection: false },
    undefined,
    { brand_id: '3', skipBranchSelection: false },
  ],
  [
    'the step and its price',
    { branch_id: '4' },
    withStep(900),
    { branch_id: '4', order_item_step_id: '12', consumption: 900 },
  ],
  ['the step alone', { branch_id: '4' }, withStep(0), { branch_id: '4', order_item_step_id: '12' }],
])('the form opens with what is known: %s', async (_, given, press, params) => {
  expect(await opened(MALI, given, press)).toEqual([['offline_payment', { screen: 'create', params }]]);
});
