import type { ServicePaths } from '@/api/declaration';

export const babyCryAnalyzerPaths = {
  analyzeBabyCry: ['post', '/analyzeBabyCry', 'repeatable'],
  checkCreditsBabyCry: ['post', '/checkCreditsBabyCry', 'repeated'],
  creditIntegrationBabyCry: ['post', '/creditIntegrationBabyCry', 'once'],
  generateReferralLinkBabyCry: ['post', '/generateReferralLinkBabyCry', 'repeatable'],
} as const satisfies ServicePaths;
