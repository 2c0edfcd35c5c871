import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { logout } from './logout';

export const LogoutButton = () => {
  const { i18n } = useI18n();
  return <Button text={i18n.t('buttons.exit_account')} variant="light_flat" onPress={logout} />;
};
