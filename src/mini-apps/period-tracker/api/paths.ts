import type { ServicePaths } from '@/api/declaration';

export const periodTrackerPaths = {
  createEntry: ['post', '/periodTrackerCrud/entries', 'once'],
  updateEntry: ['patch', '/periodTrackerCrud/entries/:entryId', 'repeatable'],
  deleteEntry: ['delete', '/periodTrackerCrud/entries/:entryId', 'once'],
  getEntries: ['get', '/periodTrackerCrud/entries'],
  getUserProfile: ['get', '/periodTrackerCrud/users/profile'],
  createUser: ['post', '/periodTrackerCrud/users', 'repeatable'],
  updateUserProfile: ['patch', '/periodTrackerCrud/users/profile', 'repeatable'],
  deleteUserData: ['delete', '/periodTrackerCrud/users/entries-and-chat', 'repeatable'],
  exportCSV: ['get', '/periodTrackerCrud/export-csv'],
  contactSupport: ['post', '/periodTrackerCrud/contact-support', 'once'],
  forcePredictionUpdate: ['get', '/periodTrackerBatchPredictions/'],
  generateOnboardingPredictions: ['post', '/periodTrackerPredictPeriod/onboarding', 'repeatable'],
  uploadDischargeImage: ['post', '/periodTrackerImageUpload', 'repeatable', 'form-data'],
  analyzeDischarge: ['post', '/periodTrackerAnalyzeVaginalDischarge/', 'once'],
  refreshImageUrl: ['post', '/periodTrackerRefreshImageUrl/', 'repeatable'],
  uploadVoiceNote: ['post', '/uploadVoiceNote', 'repeatable'],
  deleteVoiceNote: ['post', '/deleteVoiceNote', 'repeatable'],
} as const satisfies ServicePaths;
