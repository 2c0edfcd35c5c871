import { useAuthSession } from '@/api/session/authSession';
import { openRoute } from '@/base/routes/navigation';
import { haptics } from '@/elements/haptics';
import { useSignIn } from '@/entries/useSignIn';

/** The profile is for members; a guest signs in first. */
export const useProfileTabPress = () => {
  const { data: session, isLoading } = useAuthSession();
  const { sign } = useSignIn();

  return () => {
    if (isLoading) return;
    haptics.softTap();
    if (session?.id) openRoute('tabs', { screen: 'tab_profile' });
    else sign();
  };
};
