import { createApiClient } from '@/api/client/createApiClient';
import type { EndpointAnswer, EndpointBody } from '@/api/client/types';
import { GOOGLE_CLOUD_FUNCTIONS_BASE_URL } from '@/base/config';
import type { waterReminderApiEndpoints } from './endpoints';
import { waterReminderPaths } from './paths';

export const waterReminderApiClient = createApiClient(GOOGLE_CLOUD_FUNCTIONS_BASE_URL, waterReminderPaths, {
  loadDeclarations: __DEV__ ? async () => (await import('./endpoints')).waterReminderApiEndpoints : undefined,
});

type Endpoints = typeof waterReminderApiEndpoints;

export type UserSettings = Partial<NonNullable<EndpointAnswer<'getSettings', Endpoints>['settings']>>;
export type DailyTotal = EndpointAnswer<'getDailyTotal', Endpoints>;
export type WeeklyStat = NonNullable<EndpointAnswer<'getWeeklyStats', Endpoints>['stats']>[number];
export type CustomCup = NonNullable<EndpointAnswer<'getCustomCups', Endpoints>['cups']>[number];
export type BodyProfile = Omit<EndpointBody<'calculateIntake', Endpoints>, 'userId'>;
export type Reminders = Omit<EndpointBody<'saveNotificationSettings', Endpoints>, 'userId'>;
export type NewCup = Omit<EndpointBody<'createCustomCup', Endpoints>, 'userId'>;
export type Drink = Pick<EndpointBody<'logWaterIntake', Endpoints>, 'amountMl' | 'cupId' | 'cupName'>;
