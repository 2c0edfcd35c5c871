/*
 * Sends the face scanner's requests to the cloud functions: generations, reads of stored results,
 * sharing, deletions and support messages. They all go through one client, with the action named
 * after the "#" of the path. Generations take a recovery from the caller and add an `isComplete`
 * check, so that an answer without a result isn't taken for a finished one. The two readers of
 * shared results also check which kind came back before they return it.
 */
import { createApiClient } from '@/api/client/createApiClient';
import { orIfNotFound } from '@/api/client/orIfNotFound';
import type { WriteRecovery } from '@/api/client/writeOnce';
import { GOOGLE_CLOUD_FUNCTIONS_BASE_URL } from '@/base/config';
import type { TransformKind } from '@/base/routes/faceTransforms';
import { ExpectedError } from '@/platform/errorReports/reportError';
import type { GeneratedPicture } from '../pictures/sourceOf';
import { readerOf, scannerPaths } from './paths';
import type { Face, ScannerAnswer, ScannerQueries, ScannerRequest, TransformOptions, TransformResult } from './types';

/**
 * The limit of 180,000 milliseconds is three minutes. It is set for the client as a whole, so it
 * isn't tied to the slow generations alone.
 */
const client = createApiClient(GOOGLE_CLOUD_FUNCTIONS_BASE_URL, scannerPaths, {
  // Generating a picture may take more than a minute.
  timeLimit: 180_000,
  // The dynamic import keeps the endpoint schemas out of the code that loads with this module. A
  // static import of './endpoints' would undo that.
  loadDeclarations: async () => (await import('./endpoints')).scannerEndpoints,
  readsAnswersAsDeclared: true,
});

/** For a new user the service may answer with a 404. */
export const checkCredits = (queries: ScannerQueries<'checkCredits'>) =>
  orIfNotFound(client.get('/faceSkinScanner#checkCredits', { queries }), {});

/** Finds out whether a generation went through if its answer is lost. It can't return the answer: the picture is gone. */
export type GenerationRecovery = WriteRecovery<never>;

// An answer without a result counts as lost, unless it says that the generation failed.
const readings = {
  // `{ success: true, result: {} }` gives false, while `{ success: false, result: {} }` gives
  // true, because a reported failure is a final answer. If `success` is missing, one field in
  // `result` is enough.
  isComplete: ({ success, result }: { success?: boolean; result: object }) =>
    success === false || Object.keys(result).length > 0,
};
const pictures = {
  // `picture` falls back to `result`, and `result` to an empty object, so one check serves answers
  // with either field. `{ success: true, picture: {} }` has neither a URL nor base64 data and is
  // incomplete.
  isComplete: ({
    success,
    result = {},
    picture = result,
  }: {
    success?: boolean;
    result?: GeneratedPicture;
    picture?: GeneratedPicture;
  }) => success === false || picture.imageBase64 || picture.imageUrl,
};

/**
 * The check is spread after the recovery, so it wins over a field of the same name there. Keep
 * this order in the other generations too.
 */
export const analyze = (fields: ScannerRequest<'analyze'>, recovery: GenerationRecovery) =>
  client.post('/faceSkinScanner#analyze', fields, { ...recovery, ...readings });
/**
 * The action is spelled "toBeGenerator", unlike the name of this function. The path must match the
 * one in `scannerPaths` letter for letter.
 */
export const tobeGenerator = (fields: ScannerRequest<'tobeGenerator'>, recovery: GenerationRecovery) =>
  client.post('/faceSkinScanner#toBeGenerator', fields, { ...recovery, ...pictures });
export const compare = (fields: ScannerRequest<'compare'>, recovery: GenerationRecovery) =>
  client.post('/faceSkinScanner#compare', fields, { ...recovery, ...readings });
export const babyGenerator = (fields: ScannerRequest<'babyGenerator'>, recovery: GenerationRecovery) =>
  client.post('/faceSkinScanner#babyGenerator', fields, {
    ...recovery,
    // One of the two pictures may be missing.
    isComplete: ({ success, result: { boy, girl } }) => success === false || boy?.imageBase64 || girl?.imageBase64,
  });

/** The type of `client.post` for one kind of transform. The compiler can't derive it while `Kind` is a type parameter. */
type PostTransform<Kind extends TransformKind> = (
  path: `/faceSkinScanner#${Kind}`,
  fields: Face & TransformOptions<Kind>,
  options: GenerationRecovery & typeof pictures,
) => Promise<TransformResult>;

/** Makes a picture of the given kind from a photo. */
export const transform = <Kind extends TransformKind>(
  kind: Kind,
  fields: Face & TransformOptions<Kind>,
  recovery: GenerationRecovery,
) => (client.post as PostTransform<Kind>)(`/faceSkinScanner#${kind}`, fields, { ...recovery, ...pictures });

/** Not used yet. */
export const hairstyleList = () => client.get('/faceSkinScanner#hairstyleList');

export const addFooter = (fields: ScannerRequest<'addFooter'>) => client.post('/faceSkinScanner#addFooter', fields);

/**
 * An empty `userId` becomes undefined, so the service isn't sent an empty string as an id.
 */
export const share = ({ userId, ...fields }: ScannerRequest<'share'>) =>
  client.post('/faceSkinScanner#share', { ...fields, userId: userId || undefined });

/** Not used yet. */
export const getSharedAnalysis = async ({ id }: { id: string }) => {
  // One action serves both kinds of shared results, and `type` says which one is wanted.
  const shared = await client.get('/faceSkinScanner#getShared', { queries: { type: 'analysis', id } });
  // Only comparisons have `images`, so the field tells the two answers apart. The check also
  // narrows the type that is returned.
  if ('images' in shared) throw new ExpectedError('The shared analysis is a comparison');
  return shared;
};
export const getSharedComparison = async ({ id }: { id: string }) => {
  const shared = await client.get('/faceSkinScanner#getShared', { queries: { type: 'comparison', id } });
  // The reverse of the check in `getSharedAnalysis`: without `images` the answer can't be shown as
  // a comparison.
  if (!('images' in shared)) throw new ExpectedError('The shared comparison is an analysis');
  return shared;
};

/**
 * Asks for all kinds of results in one request, with a limit of 50. No offset or page is sent.
 */
export const getHistory = ({ userId }: { userId: string }) =>
  client.get('/faceSkinScanner#getHistory', { queries: { userId, limit: 50, type: 'all' } });

export const getScan = (queries: ScannerQueries<'getScan'>) => client.get('/faceSkinScanner#getScan', { queries });
export const getComparison = (queries: ScannerQueries<'getComparison'>) =>
  client.get('/faceSkinScanner#getComparison', { queries });
export const getBaby = (queries: ScannerQueries<'getBaby'>) => client.get('/faceSkinScanner#getBaby', { queries });
/**
 * For "petTwin" this posts `{ userId, petTwinId: id }` to the action "getPetTwin". It is a read in
 * spite of the POST, and `scannerPaths` therefore marks it "auto_retry" and not "once".
 */
export const getTransform = (kind: TransformKind, { userId, id }: { userId: string; id: string }) =>
  client.post(`/faceSkinScanner#${readerOf(kind)}`, { userId, [`${kind}Id`]: id });

/**
 * Unlike a `GenerationRecovery`, this recovery may supply the answer itself, as its type isn't
 * `never`.
 */
export const deleteItem = (
  fields: ScannerRequest<'deleteItem'>,
  recovery: WriteRecovery<ScannerAnswer<'deleteItem'>>,
) => client.post('/faceSkinScanner#deleteItem', fields, recovery);
/**
 * The action is called "deleteHistory", without the "All" of this function and of its key in
 * `scannerPaths`.
 */
export const deleteAllHistory = (
  fields: ScannerRequest<'deleteAllHistory'>,
  recovery: WriteRecovery<ScannerAnswer<'deleteAllHistory'>>,
) => client.post('/faceSkinScanner#deleteHistory', fields, recovery);
/**
 * The caller passes no recovery here. 'cannot_tell' stands in its place, together with the message
 * that the request is about.
 */
export const sendSupportMessage = (fields: ScannerRequest<'sendSupportMessage'>) =>
  client.post('/faceSkinScanner#sendSupportMessage', fields, { findResult: 'cannot_tell', about: fields.message });
