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

/** Sends a code by text message. A number without an account gets one on the way. */
export const sendCode = async (mobile: string, country_code: string) => {
  const { user, ref } = await retryAsGuest(() =>
    apiClient.get('/api/v3/logins/:mobile/send_otp', { params: { mobile }, queries: { country_code } }),
  );
  if (!user) await apiClient.post('/api/v3/registrations', undefined, { queries: { mobile, country_code } });
  return { mobile, isNew: !user, ref: ref ?? '' };
};

const OPTIONAL_STEP_TIMEOUT_MS = 10_000;

/** What can be done without: its answer, if there is one in time. */
const tryTo = <T>(work: () => Promise<T>) => withTimeout(OPTIONAL_STEP_TIMEOUT_MS, work()).catch(reportError);

const tagFromProfile = async (id: number) => {
  const { data } = await rejectIfSignedOut(() => apiClient.get('/api/v3/users/:id', { params: { id } }));
  trackPersonTags({ gender: data.attributes.gender || 'not_specified', birthday: data.attributes.birthday_date });
};

type Entry = { mobile: string; code: string; country_code?: string; isNew: boolean };

/**
 * Signs in with the code that was sent. Once the marketplace has taken the code it is used up, so nothing that goes wrong
 * after that may stop the sign-in.
 */
export const signIn = async ({ mobile, code, country_code, isNew }: Entry) => {
  const { token, user } = await retryAsGuest(() =>
    apiClient.get('/api/v3/logins/:mobile/check_otp', { params: { mobile }, queries: { code, country_code } }),
  );
  const userId = String(user.id);
  const { id: last } = getAuthSession();
  // What another member has left goes at once: the carts take their time.
  if (token && last && last !== userId) forgetUser();
  const isKept = Boolean(token) && (await setSessionSecret(userId, { sessionSecret: token, mobile }));
  if (!isKept) throw new Error('The phone could not keep the session');

  const cart = await tryTo(mergeGuestCart);
  // In one go: an open cart page next asks as the member, for the member's cart.
  beginSession(userId);
  if (cart) announceCartReplaced(cart);
  if (!isNew) await tryTo(() => tagFromProfile(user.id));
  // People can sign out, or be signed out, while the profile is read. No service may hear of them after that.
  if (getAuthSession().id !== userId) throw new Error('The session has ended already');
  trackSignIn({ userId, mobile, isNew });
  return { cart: cart?.slug };
};
