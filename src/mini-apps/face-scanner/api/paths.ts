import type { ServicePaths } from '@/api/declaration';

/** One function does everything for the scanner; the action says what. */
export const scannerPaths = {
  analyze: ['post', '/faceSkinScanner#analyze', 'repeatable'],
  tobeGenerator: ['post', '/faceSkinScanner#toBeGenerator', 'repeatable'],
  compare: ['post', '/faceSkinScanner#compare', 'repeatable'],
  babyGenerator: ['post', '/faceSkinScanner#babyGenerator', 'repeatable'],

  futureSelf: ['post', '/faceSkinScanner#futureSelf', 'repeatable'],
  genderSwap: ['post', '/faceSkinScanner#genderSwap', 'repeatable'],
  petTwin: ['post', '/faceSkinScanner#petTwin', 'repeatable'],
  kpopTransform: ['post', '/faceSkinScanner#kpopTransform', 'repeatable'],
  passportPhoto: ['post', '/faceSkinScanner#passportPhoto', 'repeatable'],
  animeTransform: ['post', '/faceSkinScanner#animeTransform', 'repeatable'],
  thaiEraTransform: ['post', '/faceSkinScanner#thaiEraTransform', 'repeatable'],
  bridalTransform: ['post', '/faceSkinScanner#bridalTransform', 'repeatable'],
  hairstyle: ['post', '/faceSkinScanner#hairstyle', 'repeatable'],
  hairstyleList: ['get', '/faceSkinScanner#hairstyleList'],

  checkCredits: ['get', '/faceSkinScanner#checkCredits'],
  addFooter: ['post', '/faceSkinScanner#addFooter', 'repeatable'],
  share: ['post', '/faceSkinScanner#share', 'repeatable'],
  getShared: ['get', '/faceSkinScanner#getShared'],

  getHistory: ['get', '/faceSkinScanner#getHistory'],
  getScan: ['get', '/faceSkinScanner#getScan'],
  getComparison: ['get', '/faceSkinScanner#getComparison'],
  getBaby: ['get', '/faceSkinScanner#getBaby'],
  getFutureSelf: ['post', '/faceSkinScanner#getFutureSelf', 'repeatable'],
  getGenderSwap: ['post', '/faceSkinScanner#getGenderSwap', 'repeatable'],
  getPetTwin: ['post', '/faceSkinScanner#getPetTwin', 'repeatable'],
  getKpopTransform: ['post', '/faceSkinScanner#getKpopTransform', 'repeatable'],
  getPassportPhoto: ['post', '/faceSkinScanner#getPassportPhoto', 'repeatable'],
  getAnimeTransform: ['post', '/faceSkinScanner#getAnimeTransform', 'repeatable'],
  getThaiEraTransform: ['post', '/faceSkinScanner#getThaiEraTransform', 'repeatable'],
  getBridalTransform: ['post', '/faceSkinScanner#getBridalTransform', 'repeatable'],
  getHairstyleItem: ['post', '/faceSkinScanner#getHairstyle', 'repeatable'],

  deleteItem: ['post', '/faceSkinScanner#deleteItem', 'repeatable'],
  deleteAllHistory: ['post', '/faceSkinScanner#deleteHistory', 'repeatable'],
  sendSupportMessage: ['post', '/faceSkinScanner#sendSupportMessage', 'repeatable'],
} as const satisfies ServicePaths;
