import { announceCartReplaced } from '@/api/cart/cartReplacement';
import { mergeGuestCart } from '@/api/cart/mergeGuestCart';
import { apiClient } from '@/api/client/apiClient';
import { getAuthSession } from '@/api/session/authSession';
import { rejectIfSignedOut, retryAsGuest } from '@/api/session/guestParams';
import { beginSession, forgetUser } from '@/api/session/sessionLifecycle';
import { setSessionSecret } from '@/api/session/sessionSecret';
import { trackPersonTags, trackSignIn } from '@/base/analytics/trackSignIn';
import { reportError } from '@/platform/errorReports/reportError';
import { withTimeout } from '@/platform/waiting/withTimeout';

/** Sends a code by text message. Creates an account for a new number. */
export const sendCode = async (mobile: string, country_code: string) => {
  const { user, ref } = await retryAsGuest(() =>
    apiClient.get('/api/v3/logins/:mobile/send_otp', { params: { mobile }, queries: { country_code } }),
  );
  if (!user) await apiClient.post('/api/v3/registrations', undefined, { queries: { mobile, country_code } });
  return { mobile, isNew: !user, ref: ref ?? '' };
};

const OPTIONAL_STEP_TIMEOUT_MS = 10_000;

/** Runs a step that the sign-in can do without: resolves to `undefined` if it fails or takes too long. */
const tryTo = <T>(work: () => Promise<T>) => withTimeout(OPTIONAL_STEP_TIMEOUT_MS, work()).catch(reportError);

const tagFromProfile = async (id: number) => {
  const { data } = await rejectIfSignedOut(() => apiClient.get('/api/v3/users/:id', { params: { id } }));
  trackPersonTags({ gender: data.attributes.gender || 'not_specified', birthday: data.attributes.birthday_date });
};

type Entry = { mobile: string; code: string; country_code?: string; isNew: boolean };

/** Signs in with the code that was sent. It works only once, so nothing that fails afterwards may stop the sign-in. */
export const signIn = async ({ mobile, code, country_code, isNew }: Entry) => {
  const { token, user } = await retryAsGuest(() =>
    apiClient.get('/api/v3/logins/:mobile/check_otp', { params: { mobile }, queries: { code, country_code } }),
  );
  const userId = String(user.id);
  const { id: last } = getAuthSession();
  // Clear the data of another member right now: merging the carts takes a while.
  if (token && last && last !== userId) forgetUser();
  const isKept = Boolean(token) && (await setSessionSecret(userId, { sessionSecret: token, mobile }));
  if (!isKept) throw new Error('The phone could not keep the session');

  const cart = await tryTo(mergeGuestCart);
  // Both in the same tick: open cart pages must next request the member's cart, as the member.
  beginSession(userId);
  if (cart) announceCartReplaced(cart);
  if (!isNew) await tryTo(() => tagFromProfile(user.id));
  // The session may have ended meanwhile: then the analytics services must not be told of this user.
  if (getAuthSession().id !== userId) throw new Error('The session has ended already');
  trackSignIn({ userId, mobile, isNew });
  return { cart: cart?.slug };
};
