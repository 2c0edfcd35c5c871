import type { ServicePaths } from '@/api/declaration';

export const babyCryAnalyzerPaths = {
  analyzeBabyCry: ['post', '/analyzeBabyCry', 'manual_retry'],
  checkCreditsBabyCry: ['post', '/checkCreditsBabyCry', 'auto_retry'],
  creditIntegrationBabyCry: ['post', '/creditIntegrationBabyCry', 'once'],
  generateReferralLinkBabyCry: ['post', '/generateReferralLinkBabyCry', 'manual_retry'],
} as const satisfies ServicePaths;
