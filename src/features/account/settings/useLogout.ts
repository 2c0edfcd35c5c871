import { useState } from 'react';
import { apiClient } from '@/api/client/apiClient';
import { forgetUser } from '@/api/session/forgetUser';
import { getSessionSecret } from '@/api/session/sessionSecret';
import { within } from '@/api/within';
import { goHome } from '@/base/routes/moves';
import { reportError } from '@/platform/errorReports/reportError';

const PATIENCE = 5000;

const endLogin = async () => {
  const secret = await getSessionSecret();
  if (!secret) return;
  const { mobile } = secret;
  if (mobile) await apiClient.delete('/api/v3/logins/:mobile', undefined, { params: { mobile } });
};

/** Whatever the marketplace says, and if it says nothing: this phone forgets the person. */
const leave = async () => {
  await within(PATIENCE, endLogin()).catch(reportError);
  forgetUser();
  goHome();
};

let isLeaving = false;

export const useLogout = () => {
  const [isPending, setPending] = useState(false);
  const logout = async () => {
    if (isLeaving) return;
    isLeaving = true;
    setPending(true);
    await leave();
    isLeaving = false;
    setPending(false);
  };
  return { isPending, logout };
};
