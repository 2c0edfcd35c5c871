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

test('the second of two taps does nothing', async () => {
  const act = jest.fn(async () => {});
  await Promise.all([run(act), run(act)]);
  expect(act).toHaveBeenCalledTimes(1);
});

const mistake = new TypeError('x is undefined');
const offline = new ExpectedError('offline');

test.each([
  { what: 'a refusal', fail: () => Promise.reject(offline), reports: [] },
  { what: 'a mistake', fail: () => Promise.reject(mistake), reports: [mistake] },
  {
    what: 'a mistake before there was a promise',
    fail: () => {
      throw 'early';
    },
    reports: ['early'],
  },
])('after $what the next tap is taken, and only mistakes are reported', async ({ fail, reports }) => {
  const report = jest.fn();
  sendReportsTo(report);
  await run(fail);
  const act = jest.fn();
  await run(act);
  expect(act).toHaveBeenCalledTimes(1);
  expect(report.mock.calls.flat()).toEqual(reports);
});
