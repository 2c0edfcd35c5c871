import { AbortError } from '@/platform/errorReports/reportError';
import { ApiRequestError } from './ApiRequestError';
import { formatFailure } from './formatFailure';

jest.mock('@/base/texts/i18n', () => ({ i18n: { t: (key: string) => key } }));

const refused = (status?: number, body?: unknown) => new ApiRequestError({ alias: 'authSendOtp', status, body });

test.each([
  [
    'a refusal with a message',
    refused(422, { status: 422, description: 'This code is wrong.' }),
    'This code is wrong.',
  ],
  ['a 429 without a body', refused(429, undefined), 'failures.too_often'],
  ['a 413 without a body', refused(413, undefined), 'failures.too_large'],
  ['a refusal without a message', refused(403, { status: 403, error: 'Forbidden' }), 'failures.other'],
  ['a request without a response', refused(), 'failures.no_answer'],
  ['a bug in the app', new TypeError('x is undefined'), 'failures.other'],
  ['an expired session', new ApiRequestError({ alias: 'a', status: 401, hasEndedSession: true }), undefined],
  ['an aborted request', new AbortError(), undefined],
])('error message for %s', (_, error, words) => expect(formatFailure(error)).toBe(words));
