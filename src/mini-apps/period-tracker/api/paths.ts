/*
 * Maps each endpoint's alias to its HTTP method, its path and, where needed, how a request may be
 * repeated and the format of its body. `createApiClient` receives the table in
 * `periodTrackerApiClient`. All methods other than `get` name a way of repeating.
 */
import type { ServicePaths } from '@/api/declaration';

/**
 * `as const` keeps the methods and paths as literal types, while `satisfies` checks their shape
 * without widening them. `:entryId` is a placeholder in the path, not literal text.
 */
export const periodTrackerPaths = {
  createEntry: ['post', '/periodTrackerCrud/entries', 'once'],
  updateEntry: ['patch', '/periodTrackerCrud/entries/:entryId', 'auto_retry'],
  deleteEntry: ['delete', '/periodTrackerCrud/entries/:entryId', 'auto_retry'],
  getEntries: ['get', '/periodTrackerCrud/entries'],
  getUserProfile: ['get', '/periodTrackerCrud/users/profile'],
  createUser: ['post', '/periodTrackerCrud/users', 'auto_retry'],
  updateUserProfile: ['patch', '/periodTrackerCrud/users/profile', 'auto_retry'],
  deleteUserData: ['delete', '/periodTrackerCrud/users/entries-and-chat', 'manual_retry'],
  exportCSV: ['get', '/periodTrackerCrud/export-csv'],
  contactSupport: ['post', '/periodTrackerCrud/contact-support', 'once'],
  forcePredictionUpdate: ['get', '/periodTrackerBatchPredictions/'],
  generateOnboardingPredictions: ['post', '/periodTrackerPredictPeriod/onboarding', 'auto_retry'],
  uploadDischargeImage: ['post', '/periodTrackerImageUpload', 'auto_retry', 'form-data'],
  analyzeDischarge: ['post', '/periodTrackerAnalyzeVaginalDischarge/', 'once'],
  refreshImageUrl: ['post', '/periodTrackerRefreshImageUrl/', 'auto_retry'],
  uploadVoiceNote: ['post', '/uploadVoiceNote', 'auto_retry'],
  deleteVoiceNote: ['post', '/deleteVoiceNote', 'auto_retry'],
} as const satisfies ServicePaths;
