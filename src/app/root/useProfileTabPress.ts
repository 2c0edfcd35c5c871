import { useAuthSession } from '@/api/session/authSession';
import { open } from '@/base/routes/moves';
import { haptics } from '@/elements/haptics';
import { useSignIn } from '@/entries/useSignIn';

/** The profile is for members; a guest signs in first. */
export const useProfileTabPress = () => {
  const { data: session, isLoading } = useAuthSession();
  const { sign } = useSignIn();

  return () => {
    if (isLoading) return;
    haptics.softTap();
    if (session?.id) open('tabs', { screen: 'tab_profile' });
    else sign();
  };
};
