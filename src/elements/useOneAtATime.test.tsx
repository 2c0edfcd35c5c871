import { renderToString } from 'react-dom/server';
import { useOneAtATime } from './useOneAtATime';

let run: ReturnType<typeof useOneAtATime>['run'] | undefined;

const Screen = () => {
  run = useOneAtATime().run;
  return null;
};

test('the second of two taps does nothing, and a failure leaves the way free', async () => {
  renderToString(<Screen />);
  const act = jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue(undefined);
  const first = run?.(act);
  await run?.(act);
  expect(act).toHaveBeenCalledTimes(1);
  await first;
  await run?.(act);
  expect(act).toHaveBeenCalledTimes(2);
});
