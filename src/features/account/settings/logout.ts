import { apiClient } from '@/api/client/apiClient';
import { forgetUser } from '@/api/session/sessionLifecycle';
import { getSessionSecret } from '@/api/session/sessionSecret';
import { goHome } from '@/base/routes/navigation';
import { reportError } from '@/platform/errorReports/reportError';

/** This phone forgets the person at the press. The marketplace hears of it as soon as it can. */
export const logout = async () => {
  // Known since the app's start: this waits for nothing.
  const secret = await getSessionSecret();
  forgetUser();
  // biome-ignore lint/plugin: they have pressed it this very moment.
  goHome();
  const { mobile, sessionSecret: token } = secret || {};
  if (!mobile) return;
  await apiClient.delete('/api/v3/logins/:mobile', undefined, { params: { mobile }, token }).catch(reportError);
};
