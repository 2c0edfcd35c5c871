import type { ServicePaths } from '@/api/declaration';
import { TRANSFORM_KINDS, type TransformKind } from '@/base/routes/faceTransforms';

type Reader<Kind extends TransformKind = TransformKind> = `get${Capitalize<Kind>}`;

/** The action that returns a stored transform, such as "getPetTwin". */
export const readerOf = (kind: TransformKind) => `get${kind.charAt(0).toUpperCase()}${kind.slice(1)}` as Reader;

/** Each kind of transform has one action to make a picture, and another one to get a stored picture. */
const making = Object.fromEntries(
  TRANSFORM_KINDS.map((kind) => [kind, ['post', `/faceSkinScanner#${kind}`, 'once'] as const]),
) as { [Kind in TransformKind]: readonly ['post', `/faceSkinScanner#${Kind}`, 'once'] };
const reading = Object.fromEntries(
  TRANSFORM_KINDS.map(readerOf).map((reader) => [
    reader,
    ['post', `/faceSkinScanner#${reader}`, 'auto_retry'] as const,
  ]),
) as { [Name in Reader]: readonly ['post', `/faceSkinScanner#${Name}`, 'auto_retry'] };

/** All endpoints have one address. The action after the "#" tells them apart. */
export const scannerPaths = {
  analyze: ['post', '/faceSkinScanner#analyze', 'once'],
  tobeGenerator: ['post', '/faceSkinScanner#toBeGenerator', 'once'],
  compare: ['post', '/faceSkinScanner#compare', 'once'],
  babyGenerator: ['post', '/faceSkinScanner#babyGenerator', 'once'],
  ...making,
  hairstyleList: ['get', '/faceSkinScanner#hairstyleList'],

  checkCredits: ['get', '/faceSkinScanner#checkCredits'],
  addFooter: ['post', '/faceSkinScanner#addFooter', 'manual_retry'],
  share: ['post', '/faceSkinScanner#share', 'manual_retry'],
  getShared: ['get', '/faceSkinScanner#getShared'],

  getHistory: ['get', '/faceSkinScanner#getHistory'],
  getScan: ['get', '/faceSkinScanner#getScan'],
  getComparison: ['get', '/faceSkinScanner#getComparison'],
  getBaby: ['get', '/faceSkinScanner#getBaby'],
  ...reading,

  deleteItem: ['post', '/faceSkinScanner#deleteItem', 'auto_retry'],
  deleteAllHistory: ['post', '/faceSkinScanner#deleteHistory', 'auto_retry'],
  sendSupportMessage: ['post', '/faceSkinScanner#sendSupportMessage', 'once'],
} as const satisfies ServicePaths;
