import { openScreen } from '../testing/openScreen';
import { startPhone } from '../testing/startPhone';

const MALI = { username: '7', password: '{"sessionSecret":"token"}' };

/** Opens a members' screen and tells where the app goes from there. */
const openGuarded = async (entry: typeof MALI | null, isFocused = true) => {
  const screenState = { isFocused };
  const moves: string[] = [];
  startPhone({ entry });
  jest.doMock('@react-navigation/native', () => ({
    useIsFocused: () => screenState.isFocused,
    useNavigation: () => navigation,
  }));
  const navigation = { isFocused: () => screenState.isFocused };
  const leaveFor = (route: string) => {
    screenState.isFocused = false;
    moves.push(route);
  };
  jest.doMock('@/base/routes/moves', () => ({ open: leaveFor, returnTo: leaveFor }));
  const guard: typeof import('./useSignInGuard') = require('./useSignInGuard');
  const { forgetUser }: typeof import('./forgetUser') = require('./forgetUser');
  const screen = await openScreen(guard.useSignInGuard);
  return { moves, screen, screenState, forgetUser, ...guard };
};

const TO_SIGN_IN = ['tabs', 'sign_in_modal'];

test('a guest is sent home to sign in, a member stays', async () => {
  expect((await openGuarded(null)).moves).toEqual(TO_SIGN_IN);
  expect((await openGuarded(MALI)).moves).toEqual([]);
});

test('a dead session ends the stay on the page in front, not on one behind it', async () => {
  const front = await openGuarded(MALI);
  await front.screen.during(front.forgetUser);
  expect(front.moves).toEqual(TO_SIGN_IN);

  const behind = await openGuarded(MALI, false);
  await behind.screen.during(behind.forgetUser);
  expect(behind.moves).toEqual([]);
});

test('a sign-out on purpose asks nobody to sign in again', async () => {
  const { moves, screen, screenState, forgetUser, holdSignInGuard } = await openGuarded(MALI);
  await screen.during(() =>
    holdSignInGuard(async () => {
      forgetUser();
      await new Promise((done) => setTimeout(done, 20));
      screenState.isFocused = false;
    }),
  );
  expect(moves).toEqual([]);
});
