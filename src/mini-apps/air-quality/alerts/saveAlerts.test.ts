import { saveAlerts } from './saveAlerts';

const place = { lat: 18.8, lon: 99, name: 'Chiang Mai' };

test.each([
  ['all goes well', { isKept: true, isSent: true }, 'saved'],
  ['the service has not got it', { isKept: true, isSent: false }, 'only_here'],
  ['the phone is full', { isKept: false, isSent: true }, 'not_kept'],
  ['nobody has it', { isKept: false, isSent: false }, 'not_kept'],
])('%s', async (_, { isKept, isSent }, outcome) => {
  const steps: string[] = [];
  const step = <Answer>(name: string, answer: Answer) => {
    return async (given?: unknown) => {
      steps.push(given === place ? `${name} with place` : name);
      return answer;
    };
  };
  const saved = await saveAlerts({
    readPlace: step('read place', place),
    isHere: () => true,
    keep: step('keep', isKept),
    send: step('send', isSent),
    sendRest: step('send rest', undefined),
  });
  expect(saved).toEqual({ outcome, place });
  expect(steps).toEqual(['read place', 'keep', 'send with place', 'send rest with place']);
});

test('a person who has signed out meanwhile leaves nothing behind', async () => {
  const keep = jest.fn();
  const { outcome } = await saveAlerts({ isHere: () => false, keep, send: keep, sendRest: keep });
  expect(outcome).toBe('left');
  expect(keep).not.toHaveBeenCalled();
});
