import type { ServicePaths } from '@/api/declaration';

/** One function does everything for the scanner; the action says what. */
export const scannerPaths = {
  analyze: ['post', '/faceSkinScanner#analyze', 'once'],
  tobeGenerator: ['post', '/faceSkinScanner#toBeGenerator', 'repeatable'],
  compare: ['post', '/faceSkinScanner#compare', 'once'],
  babyGenerator: ['post', '/faceSkinScanner#babyGenerator', 'once'],

  futureSelf: ['post', '/faceSkinScanner#futureSelf', 'once'],
  genderSwap: ['post', '/faceSkinScanner#genderSwap', 'once'],
  petTwin: ['post', '/faceSkinScanner#petTwin', 'once'],
  kpopTransform: ['post', '/faceSkinScanner#kpopTransform', 'once'],
  passportPhoto: ['post', '/faceSkinScanner#passportPhoto', 'once'],
  animeTransform: ['post', '/faceSkinScanner#animeTransform', 'once'],
  thaiEraTransform: ['post', '/faceSkinScanner#thaiEraTransform', 'once'],
  bridalTransform: ['post', '/faceSkinScanner#bridalTransform', 'once'],
  hairstyle: ['post', '/faceSkinScanner#hairstyle', 'once'],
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
  sendSupportMessage: ['post', '/faceSkinScanner#sendSupportMessage', 'once'],
} as const satisfies ServicePaths;
