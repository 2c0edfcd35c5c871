import { useAuthSession } from '@/api/session/authSession';
import { useSignIn } from '@/api/session/useSignIn';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import '@/elements/texts';
import '../texts';
import { useLogout } from './useLogout';

export const LoginLogoutButton = () => {
  const { i18n } = useI18n();
  const { data: session, isLoading } = useAuthSession();
  const { sign } = useSignIn();
  const { logout, isPending } = useLogout();

  if (isLoading) return <Button text="..." style={{ marginBottom: 20 }} />;
  if (!session?.isAuthorized) return <Button text={i18n.t('buttons.sign_in')} onPress={sign} />;
  return (
    <Button
      text={i18n.t('buttons.exit_account')}
      variant="light_flat"
      disabled={isPending}
      loading={isPending}
      onPress={logout}
    />
  );
};
