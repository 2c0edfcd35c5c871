import { startPhone } from '@/api/testing/startPhone';

test('a new picture in the history is the one without an answer, unless another one has arrived', async () => {
  const petTwin = [{ id: 'old', petType: 'dog' }];
  startPhone({ marketplace: () => ({ success: true, data: { petTwin } }) });
  const { countArrived, isMade, readHeld }: typeof import('./held') = require('./held');
  const held = await readHeld('mali', 'petTwin');
  const look = () => isMade('mali', 'petTwin', held);
  expect(await look()).toBe(false);
  petTwin.push({ id: 'new', petType: 'cat' });
  expect(await look()).toBe(true);
  countArrived('petTwin');
  expect(await look()).toBeUndefined();
});
