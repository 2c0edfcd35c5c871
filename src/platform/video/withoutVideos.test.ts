import { onHideVideos, withoutVideos } from './withoutVideos';

test('hides videos while a picture is taken, and shows them again even if that fails', async () => {
  const seen: (boolean | string)[] = [];
  const leave = onHideVideos((isHidden) => seen.push(isHidden));
  await withoutVideos(async () => seen.push('taken'));
  await expect(withoutVideos(() => Promise.reject(new Error('No room')))).rejects.toThrow('No room');
  leave();
  await withoutVideos(async () => seen.push('without one'));
  expect(seen).toEqual([true, 'taken', false, true, false, 'without one']);
});
