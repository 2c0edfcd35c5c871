// Does nothing: the app's own alert is only shown before a second request.
jest.mock('../alerts/showAlert', () => ({ showAlert: () => {} }));

const rationale = {
  title: 'Notifications?',
  message: 'About new messages',
  buttonPositive: 'OK',
  buttonNegative: 'Cancel',
};

/** From Android 13 on, the status is "denied" until the user agrees. After one refusal the app may ask again. */
const startPhone = (willAgree: boolean) => {
  // Lives outside of the mocked modules, so the grant, the number of questions and the stored
  // values outlast a new `startApp`, as they would outlast a restart.
  const phone = { granted: false, questions: 0, stored: new Map<string, unknown>() };
  // After one refusal `questions` is 1, so the phone still says that it can be asked again. A
  // "blocked" result must therefore come from the stored flag.
  const currentState = async () => ({
    status: phone.granted ? 'granted' : 'denied',
    granted: phone.granted,
    canAskAgain: phone.questions < 2,
  });
  jest.doMock('expo-notifications', () => ({
    getPermissionsAsync: currentState,
    requestPermissionsAsync: () => {
      phone.questions += 1;
      phone.granted = willAgree;
      return currentState();
    },
  }));
  jest.doMock('../storage/fastKeyValueStore', () => ({
    fastKeyValueStore: {
      getBoolean: (key: string) => phone.stored.get(key),
      set: (key: string, value: unknown) => phone.stored.set(key, value),
    },
  }));
  return phone;
};

const startApp = (): typeof import('./permissions') => {
  // Forgets loaded modules but keeps the factories given to `jest.doMock`. The `require` below
  // then loads the permissions code afresh with those mocks, so `startPhone` has to run first.
  jest.resetModules();
  return require('./permissions');
};

test.each([
  [true, 'granted'],
  [false, 'blocked'],
])('asks for notifications only once, even after a restart (user agrees: %s)', async (willAgree, later) => {
  const phone = startPhone(willAgree);
  const { checkPermission, requestPermission } = startApp();
  // The phone's "denied" comes before any question here, and the app must read it as "may still be
  // asked".
  expect(await checkPermission('notifications')).toBe('denied');
  expect(phone.questions).toBe(0);
  await requestPermission('notifications', rationale);
  expect(phone.questions).toBe(1);
  expect(await checkPermission('notifications')).toBe(later);
  // A second start with the same phone: only the stored values can tell the new module that the
  // user was asked.
  expect(await startApp().checkPermission('notifications')).toBe(later);
});
