import type { ServicePaths } from '@/api/declaration';

export const babyCryPaths = {
  analyzeBabyCry: ['post', '/analyzeBabyCry'],
  checkCreditsBabyCry: ['post', '/checkCreditsBabyCry'],
  creditIntegrationBabyCry: ['post', '/creditIntegrationBabyCry'],
  generateReferralLinkBabyCry: ['post', '/generateReferralLinkBabyCry'],
} as const satisfies ServicePaths;
