import { AbortError } from '@/platform/errorReports/reportError';
import { ApiRequestError } from './ApiRequestError';
import { formatFailure } from './formatFailure';

jest.mock('@/base/texts/i18n', () => ({ i18n: { t: (key: string) => key } }));

const refused = (status?: number, body?: unknown) => new ApiRequestError({ alias: 'authSendOtp', status, body });

test.each([
  ['the service’s own words', refused(422, { status: 422, description: 'This code is wrong.' }), 'This code is wrong.'],
  ['a limiter that sends no record', refused(429, undefined), 'failures.too_often'],
  ['a proxy that takes no large file', refused(413, undefined), 'failures.too_large'],
  ['a refusal without words', refused(403, { status: 403, error: 'Forbidden' }), 'failures.other'],
  ['a lost line', refused(), 'failures.no_answer'],
  ['a mistake of the app', new TypeError('x is undefined'), 'failures.other'],
  [
    'an ended session, whose page offers the sign-in',
    new ApiRequestError({ alias: 'a', status: 401, hasEndedSession: true }),
    undefined,
  ],
  ['what was called off', new AbortError(), undefined],
])('%s', (_, error, words) => expect(formatFailure(error)).toBe(words));
