import { mockPhone } from '@/api/testing/mockPhone';

const MALI = { username: '7', password: JSON.stringify({ sessionSecret: 'token' }) };

type Step = 'expire' | 'restart' | 'sign out' | '7' | '8';

// After an expired session the files stay, as open pages still show them to the member who returns.
test.each<[who: string, first: string, steps: Step[], isForgotten: boolean]>([
  ['a member who signs out', '7', ['sign out'], true],
  ['a member whose session expires', '7', ['expire'], false],
  ['a member who signs in again', '7', ['expire', '7'], false],
  ['a member replaced by another one', '7', ['expire', '8'], true],
  ['a member who signs in again after a restart', '7', ['expire', 'restart', '7'], false],
  ['a member replaced by another one after a restart', '7', ['expire', 'restart', '8'], true],
  ['a guest who signs in', '', ['7'], false],
])('deletes or keeps the files of %s', async (_, first, steps, isForgotten) => {
  mockPhone({ entry: first ? MALI : null });
  const forgetFiles = jest.fn(async () => {});
  const forgetWebPages = jest.fn(async () => {});
  jest.doMock('@/platform/files/clearUserFiles', () => ({ clearUserFiles: forgetFiles, clearTempFiles: () => {} }));
  jest.doMock('@/platform/webPage/clearWebPageData', () => ({
    clearWebPageData: forgetWebPages,
    clearRemainingWebPageData: () => {},
  }));
  const start = async () => {
    const { clearFilesOnUserChange }: typeof import('./clearFilesOnUserChange') = require('./clearFilesOnUserChange');
    const session: typeof import('@/api/session/sessionLifecycle') = require('@/api/session/sessionLifecycle');
    clearFilesOnUserChange();
    await session.restoreSession();
    return session;
  };

  let session = await start();
  for (const step of steps) {
    if (step === 'expire') session.expireSession();
    else if (step === 'restart') {
      jest.resetModules();
      session = await start();
    } else if (step === 'sign out') session.forgetUser();
    else session.beginSession(step);
  }
  expect([forgetFiles, forgetWebPages].map((forget) => forget.mock.calls.length > 0)).toEqual([
    isForgotten,
    isForgotten,
  ]);
});

test.each([
  ['never', undefined, true],
  ['59 minutes ago', 59, false],
  ['61 minutes ago', 61, true],
])(
  'deletes old files at the start, unless a receipt may be among them (camera opened %s)',
  (_, minutes, areCleared) => {
    mockPhone();
    const clearTempFiles = jest.fn();
    jest.doMock('@/platform/files/clearUserFiles', () => ({ clearTempFiles }));
    jest.doMock('@/platform/webPage/clearWebPageData', () => ({ clearRemainingWebPageData: () => {} }));
    const { cameraOpenedAt }: typeof import('@/features/walk-in/payment/bill/lostReceipt') =
      require('@/features/walk-in/payment/bill/lostReceipt');
    if (minutes) cameraOpenedAt.write(Date.now() - minutes * 60_000);
    const { clearFilesOnUserChange }: typeof import('./clearFilesOnUserChange') = require('./clearFilesOnUserChange');
    clearFilesOnUserChange();
    expect(clearTempFiles.mock.calls.length > 0).toBe(areCleared);
  },
);
