/*
 * Runs three scenarios against one shared `world`. The client's requests, and the pictures and
 * pages that the tests load themselves, go through the replaced `fetch` to `answer`. Settings in
 * `world.tools.faceScanner` are changed on the way and not reset, so the order of the steps
 * counts. The scenarios use different user ids, which keeps their histories and credits apart.
 */
import type { DeepRequired } from '../../http/WithNulls';
import { type Bitmap, readPhoto, writePhoto } from '../../pictures/photos';
import { createRequestHandler } from '../../requestHandler';
import { createWorld } from '../../world/world';
import { faceScanner, scannerSideRoutes } from './faceScanner';

/** Tests the app's own client, with the sandbox behind `fetch`. */

jest.mock('@/base/config', () => ({ GOOGLE_CLOUD_FUNCTIONS_BASE_URL: 'http://box/functions' }));

const {
  faceSkinScannerApiClient: client,
}: typeof import('@/mini-apps/face-scanner/api/faceSkinScannerApiClient') = require('@/mini-apps/face-scanner/api/faceSkinScannerApiClient');

const world = createWorld('th');
// The default is `address`. With `base64`, an answer carries the picture itself, which `decode`
// can read without another request.
world.tools.faceScanner.pictureForm = 'base64';
const { answer } = createRequestHandler([...faceScanner.routesNamed('faceScanner'), ...scannerSideRoutes], world);
// The handler runs in the same process, so the host `box` doesn't have to exist.
globalThis.fetch = async (address, init) => {
  const request = new Request(address as string, init as RequestInit);
  return answer(request, new URL(request.url));
};

/**
 * Red is the same in the whole picture, while green rises slowly with the byte offset: at offset
 * 9700 it is 100. A different `red` therefore gives a photo with other mean colours, from which
 * `readSkin` derives other scores.
 */
const draw = (width: number, red: number): Bitmap => {
  const data = new Uint8Array(width * 80 * 4);
  for (let at = 0; at < data.length; at += 4) data.set([red, (at / 97) % 255, 90, 255], at);
  return { width, height: 80, data };
};
const fileOf = async (photo: Bitmap) => (await writePhoto(photo)).toString('base64');
const decode = (base64 = '') => readPhoto(Buffer.from(base64, 'base64'));
/**
 * Gives the picture, or the status if the request failed, so that a test can check for a size or
 * for a 403 with the same helper.
 */
const load = async (address?: string | null) => {
  const response = await fetch(address ?? 'http://box/nothing');
  return response.ok ? readPhoto(Buffer.from(await response.arrayBuffer())) : response.status;
};

/** The sandbox returns all optional fields. */
const whole = async <Answer>(asked: Promise<Answer>) => (await asked) as DeepRequired<Answer>;

let [p, q] = ['', ''];
// Writing a photo is asynchronous, so `p` and `q` can't get their content where they are declared.
beforeAll(async () => {
  [p, q] = [await fileOf(draw(60, 210)), await fileOf(draw(60, 40))];
});

const userId = 'mali';
const writeOptions = { findResult: 'cannot_tell', about: 'A picture' } as const;

test('analyzes a photo the same way each time, compares, shares and transforms it', async () => {
  const [scan, again, other] = await Promise.all(
    [p, p, q].map((imageBase64) => whole(client.analyze({ userId, imageBase64, language: 'en' }, writeOptions))),
  );
  if (!scan) throw new Error('There is no scan');
  expect(again?.result).toEqual(scan.result);
  expect(other?.result.attributes).not.toEqual(scan.result.attributes);
  expect(await client.getScan({ scanId: scan.scanId })).toMatchObject({ data: { summary: scan.result.summary } });

  const { professional: _, ...recommendations } = scan.result.recommendations;
  const future = { userId, scanId: scan.scanId, lowlights: scan.result.lowlights, recommendations };
  expect(
    await decode((await client.tobeGenerator({ ...future, imageBase64: p }, writeOptions)).result.imageBase64 ?? ''),
  ).toMatchObject({
    width: 60,
  });
  // The scan belongs to `p`. `q` is a valid photo too, but its bytes differ from those stored with
  // the scan.
  await expect(client.tobeGenerator({ ...future, imageBase64: q }, writeOptions)).rejects.toMatchObject({
    status: 400,
  });

  // The first request compares `p` with `q`, the second compares `p` with itself, which has to be
  // a tie.
  const [comparison, tie] = await Promise.all(
    [q, p].map((faceBBase64) =>
      whole(client.compare({ userId, faceABase64: p, faceBBase64, language: 'id' }, writeOptions)),
    ),
  );
  const { faceA, faceB } = comparison?.result ?? {};
  // The scans were made in English and the comparison in Indonesian, so this also shows that
  // scores don't depend on the language.
  expect([faceA?.overallScore, faceB?.overallScore]).toEqual([scan.result.overallScore, other?.result.overallScore]);
  expect(tie?.result.comparison.winner).toBe('tie');
  const comparisonId = comparison?.comparisonId ?? '';
  expect(await client.getComparison({ comparisonId })).toMatchObject({ data: { faceAUrl: expect.any(String) } });

  // A share URL ends with the id of the link, which is what the client's `getShared...` methods
  // expect. It is not the id of the scan or comparison.
  const idIn = (address: string) => address.split('/').at(-1) ?? '';
  const link = await client.share({ type: 'analysis', id: scan.scanId, userId: '' });
  const shared = await client.getSharedAnalysis({ id: idIn(link.shareUrl) });
  expect(shared.data.overallScore).toBe(scan.result.overallScore);
  expect(await load(shared.imageUrl)).toMatchObject({ width: 60 });
  const { shareUrl } = await client.share({ type: 'comparison', id: comparisonId, userId });
  expect((await client.getSharedComparison({ id: idIn(shareUrl) })).data.faceB).toEqual(faceB);
  expect(await (await fetch(shareUrl)).text()).toContain(`<strong>${faceB?.overallScore}</strong>`);

  // One failing child must not fail the request: the boy's picture still arrives, and the result
  // is stored.
  world.tools.faceScanner.failedChildren = ['girl'];
  const { result } = await whole(client.babyGenerator({ userId, faceABase64: p, faceBBase64: q }, writeOptions));
  expect(await decode(result.boy.imageBase64 ?? '')).toMatchObject({ width: 60 });
  // The handler answers with `imageBase64: null` for a failed child. `toEqual` doesn't overlook a
  // `null`, so it has to be gone by the time the client returns the result.
  expect(result.girl).toEqual({ success: false });
  const [baby] = (await client.getHistory({ userId })).data?.babies ?? [];
  const stored = await client.getBaby({ babyId: baby?.id ?? '' });
  // The pictures of a baby item are objects with a `signedUrl`, while those of other items are
  // plain addresses.
  expect(stored).toMatchObject({ data: { boy: { signedUrl: expect.any(String) } } });
});

test('each transform creates its own picture, which stays in the history until it is deleted', async () => {
  // This user has no items from the test above, so the history below contains just the nine
  // transforms.
  const own = { userId: 'somchai' };
  const face = { ...own, faceImage: p };
  const made = await Promise.all([
    client.transform('futureSelf', { ...face, targetAge: 70 }, writeOptions),
    client.transform('genderSwap', { ...face, targetGender: 'male' }, writeOptions),
    client.transform('petTwin', { ...face, petType: 'cat' }, writeOptions),
    client.transform('kpopTransform', { ...face, style: 'fierce' }, writeOptions),
    client.transform('passportPhoto', { ...face, photoType: 'us_visa' }, writeOptions),
    client.transform('animeTransform', { ...face, style: 'chibi' }, writeOptions),
    client.transform('thaiEraTransform', { ...face, era: '1960s' }, writeOptions),
    client.transform('bridalTransform', { ...face, gender: 'groom', style: 'beach' }, writeOptions),
    client.transform('hairstyle', { ...face, style: 'hime_cut' }, writeOptions),
  ]);
  // All nine requests send the same photo. The `Set` drops equal pictures, so its size shows that
  // no two results are the same.
  expect(new Set(made.map(({ picture }) => picture.imageBase64)).size).toBe(9);
  expect(made[4]?.specs?.printSize).toBe('5.08 × 5.08 cm');

  const { transforms } = (await whole(client.getHistory(own))).data;
  // These follow the order of the requests above. The hairstyle was sent as `hime_cut`, but its
  // choice is stored as a title.
  const choices = [70, 'male', 'cat', 'fierce', 'us_visa', 'chibi', '1960s', 'beach', 'Hime Cut'];
  expect(transforms.map(({ items }) => items[0]?.choice)).toEqual(choices);
  for (const [at, { kind, items }] of transforms.entries()) {
    const [item] = items;
    // `at` is used for both lists, so the client has to return the kinds in the order in which
    // `made` was requested.
    expect(await load(item?.madeUrl)).toEqual(await decode(made[at]?.picture.imageBase64));
    const { data } = await client.getTransform(kind, { ...own, id: item?.id ?? '' });
    expect(data.choice).toBe(item?.choice);
  }

  const [pet] = transforms[2]?.items ?? [];
  const deletion = client.deleteItem({ ...own, itemId: pet?.id ?? '', itemType: 'petTwin' }, writeOptions);
  expect(await deletion).toEqual({ success: true });
  // Deleting an item also deletes its files. The address is still within its 60 minutes, so the
  // answer is a 404 and not the 403 of an expired one.
  expect(await load(pet?.madeUrl)).toBe(404);
  await client.deleteAllHistory(own, writeOptions);
  await expect(client.getHistory(own)).rejects.toMatchObject({ status: 404 });
});

test('limits credits, adds footers, and rejects photos in another format than the app’s', async () => {
  const { credits } = await client.checkCredits({ userId: 'nok' });
  expect(credits).toBe(30);
  const ask = (imageBase64: string) => client.analyze({ userId: 'nok', imageBase64 }, writeOptions);
  for (const photo of [`data:image/jpeg;base64,${p}`, 'bm90IGEgcGhvdG8=', await fileOf(draw(1025, 9))])
    await expect(ask(photo)).rejects.toMatchObject({ status: 400 });
  // The refused photos above must not have cost a credit: with a limit of 1, a single one spent
  // there would make the next request fail.
  world.tools.faceScanner.maxCredits = 1;
  await ask(p);
  expect(await client.checkCredits({ userId: 'nok' })).toMatchObject({ credits: 0, canGenerate: false });
  await expect(ask(p)).rejects.toMatchObject({ status: 403, body: { error: 'No Credits Remaining' } });

  const [imageUrl] = (await client.getHistory({ userId: 'nok' })).data?.scans?.map((scan) => scan.imageUrl ?? '') ?? [];
  // The footer can be added to a picture that is sent along or to a stored one, given by its
  // address.
  for (const picture of [{ imageBase64: p }, { imageUrl }]) {
    const stamped = await decode((await client.addFooter({ ...picture, featureType: 'kpop' })).imageBase64);
    expect(stamped?.height).toBeGreaterThan(80);
  }
  // With zero minutes, a new address ends at the current second, and an address counts as expired
  // from its end on.
  world.tools.faceScanner.addressMinutes = 0;
  // The history is read again because the end is written into an address when it is made. The
  // `imageUrl` from before keeps its hour.
  const { data } = await client.getHistory({ userId: 'nok' });
  expect(await load(data?.scans?.[0]?.imageUrl)).toBe(403);

  const report = { userId: 'nok', message: 'Too slow', platform: 'android' };
  await client.sendSupportMessage(report);
  expect(world.tools.faceScanner.supportMessages).toEqual([report]);
});
