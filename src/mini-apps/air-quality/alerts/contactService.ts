import { orIfNotFound } from '@/api/client/orIfNotFound';
import { airQualityApiClient } from '../api/airQualityApiClient';
import type { ContactChannel } from './choices';
import type { Verification } from './verificationWatch';

type ContactService = {
  sendLink: (userId: string, to: string, language: string) => Promise<{ success?: boolean; message?: string }>;
  check: (userId: string) => Promise<Verification>;
  clear: (userId: string) => Promise<unknown>;
};

/** Until the user has opened a link, the service doesn't know them and answers with 404. */
const NOT_CONFIRMED = {};

/** Phone numbers and email addresses are confirmed in the same way, but the two services name their fields differently. */
export const contactServices: Record<ContactChannel, ContactService> = {
  sms: {
    sendLink: (userId, mobile, language) =>
      airQualityApiClient.post(
        '/airQualitySmsValidation/send-validation',
        { userId, mobile, language },
        { findResult: 'cannot_tell', about: mobile },
      ),
    check: async (userId) => {
      const request = airQualityApiClient.post('/airQualitySmsValidation/check-status', { userId });
      const { success, mobileVerified, mobileNumber } = await orIfNotFound(request, NOT_CONFIRMED);
      return { success, isVerified: mobileVerified, contact: mobileNumber };
    },
    clear: (userId) => airQualityApiClient.post('/airQualitySmsValidation/clear-verification', { userId }),
  },
  email: {
    sendLink: (userId, email, language) =>
      airQualityApiClient.post(
        '/airQualityEmailValidation/send-validation',
        { userId, email, language },
        { findResult: 'cannot_tell', about: email },
      ),
    check: async (userId) => {
      const request = airQualityApiClient.post('/airQualityEmailValidation/check-status', { userId });
      const { success, emailVerified, emailAddress } = await orIfNotFound(request, NOT_CONFIRMED);
      return { success, isVerified: emailVerified, contact: emailAddress };
    },
    clear: (userId) => airQualityApiClient.post('/airQualityEmailValidation/clear-verification', { userId }),
  },
};
