import type { ServicePaths } from '@/api/declaration';

/** One function does everything for the scanner; the action says what. */
export const scannerPaths = {
  analyze: ['post', '/faceSkinScanner#analyze'],
  tobeGenerator: ['post', '/faceSkinScanner#toBeGenerator'],
  compare: ['post', '/faceSkinScanner#compare'],
  babyGenerator: ['post', '/faceSkinScanner#babyGenerator'],

  futureSelf: ['post', '/faceSkinScanner#futureSelf'],
  genderSwap: ['post', '/faceSkinScanner#genderSwap'],
  petTwin: ['post', '/faceSkinScanner#petTwin'],
  kpopTransform: ['post', '/faceSkinScanner#kpopTransform'],
  passportPhoto: ['post', '/faceSkinScanner#passportPhoto'],
  animeTransform: ['post', '/faceSkinScanner#animeTransform'],
  thaiEraTransform: ['post', '/faceSkinScanner#thaiEraTransform'],
  bridalTransform: ['post', '/faceSkinScanner#bridalTransform'],
  hairstyle: ['post', '/faceSkinScanner#hairstyle'],
  hairstyleList: ['get', '/faceSkinScanner#hairstyleList'],

  checkCredits: ['get', '/faceSkinScanner#checkCredits'],
  addFooter: ['post', '/faceSkinScanner#addFooter'],
  share: ['post', '/faceSkinScanner#share'],
  getShared: ['get', '/faceSkinScanner#getShared'],

  getHistory: ['get', '/faceSkinScanner#getHistory'],
  getScan: ['get', '/faceSkinScanner#getScan'],
  getComparison: ['get', '/faceSkinScanner#getComparison'],
  getBaby: ['get', '/faceSkinScanner#getBaby'],
  getFutureSelf: ['post', '/faceSkinScanner#getFutureSelf'],
  getGenderSwap: ['post', '/faceSkinScanner#getGenderSwap'],
  getPetTwin: ['post', '/faceSkinScanner#getPetTwin'],
  getKpopTransform: ['post', '/faceSkinScanner#getKpopTransform'],
  getPassportPhoto: ['post', '/faceSkinScanner#getPassportPhoto'],
  getAnimeTransform: ['post', '/faceSkinScanner#getAnimeTransform'],
  getThaiEraTransform: ['post', '/faceSkinScanner#getThaiEraTransform'],
  getBridalTransform: ['post', '/faceSkinScanner#getBridalTransform'],
  getHairstyleItem: ['post', '/faceSkinScanner#getHairstyle'],

  deleteItem: ['post', '/faceSkinScanner#deleteItem'],
  deleteAllHistory: ['post', '/faceSkinScanner#deleteHistory'],
  sendSupportMessage: ['post', '/faceSkinScanner#sendSupportMessage'],
} as const satisfies ServicePaths;
