import { useI18n } from '@/base/texts/useI18n';
import { CreditsCard } from './CreditsCard';
import { DeleteAll } from './DeleteAll';
import { SettingsSection } from './SettingsSection';
import { SupportForm } from './SupportForm';

type Props = { userId: string; onDataDeleted: () => void };

export const GeneralTab = ({ userId, onDataDeleted }: Props) => {
  const { i18n } = useI18n();
  return (
    <>
      <SettingsSection title={i18n.t('face_skin_scanner.settings_credits')} picture="credits.png">
        <CreditsCard userId={userId} />
      </SettingsSection>
      <SettingsSection title={i18n.t('face_skin_scanner.settings_contact_support')} picture="contact-support.png">
        <SupportForm userId={userId} />
      </SettingsSection>
      <SettingsSection isDanger title={i18n.t('face_skin_scanner.settings_danger_zone')} picture="danger-zone.png">
        <DeleteAll userId={userId} onDataDeleted={onDataDeleted} />
      </SettingsSection>
    </>
  );
};
