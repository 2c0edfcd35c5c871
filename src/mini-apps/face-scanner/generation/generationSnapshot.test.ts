/*
 * Follows one snapshot through the three answers of `isMadeSince`: nothing new, a new result, and
 * no way to tell.
 */
import { mockPhone } from '@/api/testing/mockPhone';

test('finds a picture whose response was lost, unless another one has arrived since', async () => {
  const petTwin = [{ id: 'old', petType: 'dog' }];
  mockPhone({ marketplace: () => ({ success: true, data: { petTwin } }) });
  const {
    countReceivedPicture,
    isMadeSince,
    fetchGenerationSnapshot,
  }: typeof import('./generationSnapshot') = require('./generationSnapshot');
  const snapshot = await fetchGenerationSnapshot('mali', 'petTwin');
  const look = () => isMadeSince('mali', 'petTwin', snapshot);
  expect(await look()).toBe(false);
  // The mock returns this same array at each call, so the next look finds "new", which the
  // snapshot's ids lack.
  petTwin.push({ id: 'new', petType: 'cat' });
  expect(await look()).toBe(true);
  // The count no longer equals the snapshot's `amount`, so "new" may be the received one.
  countReceivedPicture('petTwin');
  expect(await look()).toBeUndefined();
});
