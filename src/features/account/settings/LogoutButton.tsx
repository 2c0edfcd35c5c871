import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { useLogout } from './useLogout';

export const LogoutButton = () => {
  const { i18n } = useI18n();
  const { logout, isPending } = useLogout();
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
