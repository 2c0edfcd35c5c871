/*
 * Checks that a new id counts as the lost picture only while the number of received pictures stays
 * the same.
 */
import { mockPhone } from '@/api/testing/mockPhone';

test('a new picture in the history is the one without an answer, unless another one has arrived', async () => {
  const petTwin = [{ id: 'old', petType: 'dog' }];
  mockPhone({ marketplace: () => ({ success: true, data: { petTwin } }) });
  const {
    countReceivedPicture,
    isMadeSince,
    fetchGenerationSnapshot,
  }: typeof import('./generationSnapshot') = require('./generationSnapshot');
  // Holds the id "old" and the current count; the later looks compare against both.
  const held = await fetchGenerationSnapshot('mali', 'petTwin');
  const look = () => isMadeSince('mali', 'petTwin', held);
  expect(await look()).toBe(false);
  petTwin.push({ id: 'new', petType: 'cat' });
  expect(await look()).toBe(true);
  // Raises the count by one, so the comparison stops before the ids are read.
  countReceivedPicture('petTwin');
  expect(await look()).toBeUndefined();
});
