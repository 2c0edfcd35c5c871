import type { ServicePaths } from '@/api/declaration';

export const periodTrackerPaths = {
  createEntry: ['post', '/periodTrackerCrud/entries', 'once'],
  updateEntry: ['patch', '/periodTrackerCrud/entries/:entryId', 'repeated'],
  deleteEntry: ['delete', '/periodTrackerCrud/entries/:entryId', 'repeated'],
  getEntries: ['get', '/periodTrackerCrud/entries'],
  getUserProfile: ['get', '/periodTrackerCrud/users/profile'],
  createUser: ['post', '/periodTrackerCrud/users', 'repeated'],
  updateUserProfile: ['patch', '/periodTrackerCrud/users/profile', 'repeated'],
  deleteUserData: ['delete', '/periodTrackerCrud/users/entries-and-chat', 'repeatable'],
  exportCSV: ['get', '/periodTrackerCrud/export-csv'],
  contactSupport: ['post', '/periodTrackerCrud/contact-support', 'once'],
  forcePredictionUpdate: ['get', '/periodTrackerBatchPredictions/'],
  generateOnboardingPredictions: ['post', '/periodTrackerPredictPeriod/onboarding', 'repeated'],
  uploadDischargeImage: ['post', '/periodTrackerImageUpload', 'repeated', 'form-data'],
  analyzeDischarge: ['post', '/periodTrackerAnalyzeVaginalDischarge/', 'once'],
  refreshImageUrl: ['post', '/periodTrackerRefreshImageUrl/', 'repeated'],
  uploadVoiceNote: ['post', '/uploadVoiceNote', 'repeated'],
  deleteVoiceNote: ['post', '/deleteVoiceNote', 'repeated'],
} as const satisfies ServicePaths;
