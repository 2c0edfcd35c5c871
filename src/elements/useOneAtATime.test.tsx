import { renderToString } from 'react-dom/server';
import { ExpectedError, sendReportsTo } from '@/platform/errorReports/reportError';
import { useOneAtATime } from './useOneAtATime';

let run: ReturnType<typeof useOneAtATime>['run'] = async () => {};

const Screen = () => {
  run = useOneAtATime().run;
  return null;
};

beforeEach(() => {
  renderToString(<Screen />);
});

test('ignores a second tap while the first action is running', async () => {
  const act = jest.fn(async () => {});
  await Promise.all([run(act), run(act)]);
  expect(act).toHaveBeenCalledTimes(1);
});

const bug = new TypeError('x is undefined');
const offline = new ExpectedError('offline');

test.each([
  { what: 'an expected error', fail: () => Promise.reject(offline), reports: [] },
  { what: 'an unexpected error', fail: () => Promise.reject(bug), reports: [bug] },
  {
    what: 'a synchronous error',
    fail: () => {
      throw 'early';
    },
    reports: ['early'],
  },
])('after $what, accepts the next tap and reports only unexpected errors', async ({ fail, reports }) => {
  const report = jest.fn();
  sendReportsTo(report);
  await run(fail);
  const act = jest.fn();
  await run(act);
  expect(act).toHaveBeenCalledTimes(1);
  expect(report.mock.calls.flat()).toEqual(reports);
});
