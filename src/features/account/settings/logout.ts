import { apiClient } from '@/api/client/apiClient';
import { forgetUser } from '@/api/session/sessionLifecycle';
import { getSessionSecret } from '@/api/session/sessionSecret';
import { goHome } from '@/base/routes/navigation';
import { reportError } from '@/platform/errorReports/reportError';

/** Signs out on this phone at once, and tells the marketplace afterwards. */
export const logout = async () => {
  // In memory since the app's start, so this doesn't delay the sign-out.
  const secret = await getSessionSecret();
  forgetUser();
  // biome-ignore lint/plugin: the user has pressed the button just now and is still here.
  goHome();
  const { mobile, sessionSecret: token } = secret || {};
  if (!mobile) return;
  await apiClient.delete('/api/v3/logins/:mobile', undefined, { params: { mobile }, token }).catch(reportError);
};
