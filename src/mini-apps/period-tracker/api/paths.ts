import type { ServicePaths } from '@/api/declaration';

export const periodTrackerPaths = {
  createEntry: ['post', '/periodTrackerCrud/entries'],
  updateEntry: ['patch', '/periodTrackerCrud/entries/:entryId'],
  deleteEntry: ['delete', '/periodTrackerCrud/entries/:entryId'],
  getEntries: ['get', '/periodTrackerCrud/entries'],
  getUserProfile: ['get', '/periodTrackerCrud/users/profile'],
  createUser: ['post', '/periodTrackerCrud/users'],
  updateUserProfile: ['patch', '/periodTrackerCrud/users/profile'],
  deleteUserData: ['delete', '/periodTrackerCrud/users/entries-and-chat'],
  exportCSV: ['get', '/periodTrackerCrud/export-csv'],
  contactSupport: ['post', '/periodTrackerCrud/contact-support'],
  forcePredictionUpdate: ['get', '/periodTrackerBatchPredictions/'],
  generateOnboardingPredictions: ['post', '/periodTrackerPredictPeriod/onboarding'],
  uploadDischargeImage: ['post', '/periodTrackerImageUpload', 'form-data'],
  analyzeDischarge: ['post', '/periodTrackerAnalyzeVaginalDischarge/'],
  refreshImageUrl: ['post', '/periodTrackerRefreshImageUrl/'],
  uploadVoiceNote: ['post', '/uploadVoiceNote'],
  deleteVoiceNote: ['post', '/deleteVoiceNote'],
} as const satisfies ServicePaths;
