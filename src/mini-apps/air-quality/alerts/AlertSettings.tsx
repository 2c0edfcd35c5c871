import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { ScrollView } from '@/elements/ScrollView';
import { colors } from '@/elements/theme';
import { PageWindow } from '@/elements/windows/PageWindow';
import { toNullableProperties, trackAirQuality, useEventProperties } from '../trackAirQuality';
import { ContactSetup } from './ContactSetup';
import { type AlertChoices, type Contact, type ContactChannel, readChoices } from './choices';
import { NotificationChannels } from './NotificationChannels';
import { NotificationPreferences } from './NotificationPreferences';
import { addAlertContact } from './saveAlerts';
import { useContact } from './useContact';
import { usePushChannel } from './usePushChannel';
import { useSaveAlerts } from './useSaveAlerts';

type Props = { userId: string; visible: boolean; onClose: () => void };

/** A separate component, as only components inside the window can close it with `visit.close`. */
const SaveButton = ({ userId, choices }: { userId: string; choices: AlertChoices }) => {
  const { t } = useI18n('aqi');
  const { bottom } = useSafeAreaInsets();
  const { save, isSaving } = useSaveAlerts(userId, choices);
  return (
    <View style={[styles.footer, { paddingBottom: bottom + 12 }]}>
      <Button
        text={t(isSaving ? 'alerts.saving' : 'alerts.save')}
        size="lg"
        loading={isSaving}
        disabled={isSaving}
        onPress={save}
      />
    </View>
  );
};

const AlertForm = ({ userId, visible, onClose, kept }: Props & { kept: AlertChoices }) => {
  const { t } = useI18n('aqi');
  const [choices, setChoices] = useState(kept);
  const { subscriberId } = choices;

  const contactBy = (channel: ContactChannel) => ({
    channel,
    subscriberId,
    isShown: visible,
    contact: choices[channel],
    change: (part: Partial<Contact>) =>
      setChoices((before) => ({ ...before, [channel]: { ...before[channel], ...part } })),
    saveContact: (contact: Contact) =>
      addAlertContact(userId, { ...contact, subscriberId, channel, isWindowOpen: visible }),
  });
  const sms = useContact(contactBy('sms'));
  const email = useContact(contactBy('email'));
  const togglePush = usePushChannel(subscriberId, (isPushOn) => setChoices((before) => ({ ...before, isPushOn })));

  const { user_aqi, user_lat, user_long, user_location } = useEventProperties();
  useEffect(() => {
    const properties = toNullableProperties({ user_aqi, user_lat, user_long, user_location });
    if (visible) trackAirQuality('configure_notifications_view', properties);
  }, [visible, user_aqi, user_lat, user_long, user_location]);

  return (
    <PageWindow visible={visible} title={t('alerts.title')} onClose={onClose}>
      <ScrollView showsVerticalScrollIndicator={false} style={styles.page} contentContainerStyle={styles.content}>
        <NotificationPreferences
          notifications={choices.notifications}
          change={(part) =>
            setChoices((before) => ({ ...before, notifications: { ...before.notifications, ...part } }))
          }
        />
        <NotificationChannels isPushOn={choices.isPushOn} onTogglePush={togglePush} contacts={[sms, email]} />
      </ScrollView>
      <SaveButton userId={userId} choices={choices} />
      <ContactSetup {...sms.setup} />
      <ContactSetup {...email.setup} />
    </PageWindow>
  );
};

/** The window with the alert settings. It stays mounted while it is closed, as a number may be confirmed meanwhile. */
export const AlertSettings = (props: Props) => {
  const { userId } = props;
  const [kept, setKept] = useState<AlertChoices>();
  useEffect(() => {
    readChoices(userId).then(setKept);
  }, [userId]);
  return kept && <AlertForm {...props} kept={kept} />;
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: 12, padding: 16 },
  footer: {
    paddingHorizontal: 16,
    paddingTop: 12,
    borderTopWidth: 1,
    borderTopColor: colors.borderDefault,
    backgroundColor: colors.fillLight,
  },
});
