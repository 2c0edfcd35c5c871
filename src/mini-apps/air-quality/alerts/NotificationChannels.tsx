import { StyleSheet } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Heading } from '@/elements/Heading';
import { AlertRow } from './AlertRow';
import type { useContact } from './useContact';

type ContactRow = Pick<ReturnType<typeof useContact>, 'channel' | 'contact' | 'isPending' | 'toggle'>;

const ContactRow = ({ channel, contact: { isOn, to, isVerified }, isPending, toggle }: ContactRow) => {
  const { t } = useI18n('aqi');
  const isConfirmed = isVerified && Boolean(to);
  const text = isConfirmed ? t('alerts.confirmed', { to }) : isPending && to ? t('alerts.pending') : undefined;
  return (
    <AlertRow
      label={t(`alerts.${channel}`)}
      text={text}
      textVariant={isConfirmed ? 'success' : 'warning'}
      value={isOn}
      onChange={toggle}
    />
  );
};

type Props = { isPushOn: boolean; onTogglePush: (isOn: boolean) => void; contacts: ContactRow[] };

/** The ways to get alerts: push, SMS and email. */
export const NotificationChannels = ({ isPushOn, onTogglePush, contacts }: Props) => {
  const { t } = useI18n('aqi');
  return (
    <>
      <Heading text={t('alerts.channels')} size="lg" style={styles.title} />
      <AlertRow label={t('alerts.push')} text={t('alerts.push_text')} value={isPushOn} onChange={onTogglePush} />
      {contacts.map((contact) => (
        <ContactRow key={contact.channel} {...contact} />
      ))}
    </>
  );
};

const styles = StyleSheet.create({ title: { marginTop: 12 } });
