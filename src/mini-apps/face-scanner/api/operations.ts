import { createApiClient } from '@/api/client/createApiClient';
import { DoneElsewhere, type FindDone } from '@/api/client/writeOnce';
import { GOOGLE_CLOUD_FUNCTIONS_BASE_URL } from '@/base/config';
import type { TransformKind } from '@/base/routes/faceTransforms';
import { ExpectedError } from '@/platform/errorReports/reportError';
import { readerOf, scannerPaths } from './paths';
import type { Face, ScannerAnswer, ScannerQuestion, ScannerRequest, TransformOptions } from './types';

/** A generation may take as long as it takes: there is no time limit. */
const client = createApiClient(GOOGLE_CLOUD_FUNCTIONS_BASE_URL, scannerPaths, {
  loadDeclarations: async () => (await import('./endpoints')).scannerEndpoints,
  readsAnswersAsDeclared: true,
});

/** By person, what is left. */
const balances = new Map<string, number>();

export const checkCredits = async (queries: ScannerQuestion<'checkCredits'>) => {
  const answer = await client.get('/faceSkinScanner#checkCredits', { queries });
  if (answer.credits !== undefined) balances.set(queries.userId, answer.credits);
  return answer;
};

/** A generation whose answer was lost has taken its credit or not. */
const paid = ({ userId }: { userId: string }) => {
  const before = balances.get(userId);
  // Until the next look nobody knows whether this one counts.
  balances.delete(userId);
  if (before === undefined) return { findDone: 'nowhere' as const };
  return {
    findDone: async () => {
      const { credits = before } = await checkCredits({ userId });
      if (credits < before) throw new DoneElsewhere('A credit was taken for it');
      return undefined;
    },
  };
};

export const analyze = (fields: ScannerRequest<'analyze'>) =>
  client.post('/faceSkinScanner#analyze', fields, paid(fields));
export const tobeGenerator = (fields: ScannerRequest<'tobeGenerator'>) =>
  client.post('/faceSkinScanner#toBeGenerator', fields, paid(fields));
export const compare = (fields: ScannerRequest<'compare'>) =>
  client.post('/faceSkinScanner#compare', fields, paid(fields));
export const babyGenerator = (fields: ScannerRequest<'babyGenerator'>) =>
  client.post('/faceSkinScanner#babyGenerator', fields, paid(fields));

/** Makes a picture of the given kind from a photo. All answer alike. */
export const transform = <Kind extends TransformKind>(kind: Kind, face: Face, options: TransformOptions<Kind>) =>
  client.post(`/faceSkinScanner#${kind}` as '/faceSkinScanner#petTwin', { ...face, ...options } as never, paid(face));
export const hairstyleList = () => client.get('/faceSkinScanner#hairstyleList');

export const addFooter = (fields: ScannerRequest<'addFooter'>) => client.post('/faceSkinScanner#addFooter', fields);

export const share = ({ userId, ...fields }: ScannerRequest<'share'>) =>
  client.post('/faceSkinScanner#share', { ...fields, userId: userId || undefined });

export const getSharedAnalysis = async ({ id }: { id: string }) => {
  const shared = await client.get('/faceSkinScanner#getShared', { queries: { type: 'analysis', id } });
  if ('images' in shared) throw new ExpectedError('The shared analysis is a comparison');
  return shared;
};
export const getSharedComparison = async ({ id }: { id: string }) => {
  const shared = await client.get('/faceSkinScanner#getShared', { queries: { type: 'comparison', id } });
  if (!('images' in shared)) throw new ExpectedError('The shared comparison is an analysis');
  return shared;
};

type HistoryQuestion = { userId: string; limit?: number | null; type?: string | null };

export const getHistory = ({ userId, limit, type }: HistoryQuestion) =>
  client.get('/faceSkinScanner#getHistory', { queries: { userId, limit: limit ?? 50, type: type ?? 'all' } });

export const getScan = (queries: ScannerQuestion<'getScan'>) => client.get('/faceSkinScanner#getScan', { queries });
export const getComparison = (queries: ScannerQuestion<'getComparison'>) =>
  client.get('/faceSkinScanner#getComparison', { queries });
export const getBaby = (queries: ScannerQuestion<'getBaby'>) => client.get('/faceSkinScanner#getBaby', { queries });
export const getTransform = (kind: TransformKind, { userId, id }: { userId: string; id: string }) =>
  client.post(`/faceSkinScanner#${readerOf(kind)}`, { userId, [`${kind}Id`]: id });

export const deleteItem = (fields: ScannerRequest<'deleteItem'>, findDone: FindDone<ScannerAnswer<'deleteItem'>>) =>
  client.post('/faceSkinScanner#deleteItem', fields, { findDone });
export const deleteAllHistory = (
  fields: ScannerRequest<'deleteAllHistory'>,
  findDone: FindDone<ScannerAnswer<'deleteAllHistory'>>,
) => client.post('/faceSkinScanner#deleteHistory', fields, { findDone });
export const sendSupportMessage = (fields: ScannerRequest<'sendSupportMessage'>) =>
  client.post('/faceSkinScanner#sendSupportMessage', fields, { findDone: 'nowhere' });
