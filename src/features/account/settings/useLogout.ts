import { useState } from 'react';
import { apiClient } from '@/api/client/apiClient';
import { forgetUser } from '@/api/session/forgetUser';
import { getSessionSecret } from '@/api/session/sessionSecret';
import { goHome } from '@/base/routes/moves';
import type { Visit } from '@/elements/visit/createVisit';
import { useVisit } from '@/elements/visit/Place';
import { reportError } from '@/platform/errorReports/reportError';
import { within } from '@/platform/waiting/within';

const PATIENCE = 5000;

const endLogin = async () => {
  const secret = await getSessionSecret();
  if (!secret) return;
  const { mobile } = secret;
  if (mobile) await apiClient.delete('/api/v3/logins/:mobile', undefined, { params: { mobile } });
};

/** Whatever the marketplace says, and if it says nothing: this phone forgets the person. */
const leave = async ({ isInFront }: Visit) => {
  await within(PATIENCE, endLogin()).catch(reportError);
  // Whoever has gone on to another page stays there.
  const isHere = isInFront();
  forgetUser();
  // biome-ignore lint/plugin: asked above, as their visit ends with their session.
  if (isHere) goHome();
};

let isLeaving = false;

export const useLogout = () => {
  const [isPending, setPending] = useState(false);
  const visit = useVisit();
  const logout = async () => {
    if (isLeaving) return;
    isLeaving = true;
    setPending(true);
    await leave(visit);
    isLeaving = false;
    setPending(false);
  };
  return { isPending, logout };
};
