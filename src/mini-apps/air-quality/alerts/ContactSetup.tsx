import { StyleSheet, View } from 'react-native';
import { country } from '@/base/country';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { TextField, type TextFieldProps } from '@/elements/inputs/TextField';
import { Text } from '@/elements/Text';
import { Modal } from '@/elements/windows/Modal';
import type { ContactChannel } from './choices';

const FIELDS: Record<ContactChannel, TextFieldProps> = {
  sms: { keyboardType: 'phone-pad', autoComplete: 'tel', placeholder: country.mobileExample },
  email: {
    keyboardType: 'email-address',
    autoComplete: 'email',
    autoCapitalize: 'none',
    autoCorrect: false,
    placeholder: 'name@example.com',
  },
};

type Props = {
  channel: ContactChannel;
  visible: boolean;
  typed: string;
  onType: (typed: string) => void;
  onSend: () => void;
  isSending: boolean;
  onClose: () => void;
};

/** Asks for the number or address to which the link is sent. */
export const ContactSetup = ({ channel, visible, typed, onType, onSend, isSending, onClose }: Props) => {
  const { t } = useI18n('aqi');
  const label = t(`alerts.${channel}.label`);
  return (
    <Modal visible={visible} title={t(`alerts.${channel}.setup`)} disabled={isSending} onRequestClose={onClose}>
      <View style={styles.form}>
        <View style={styles.field}>
          <Text text={label} weight="medium" />
          <TextField
            {...FIELDS[channel]}
            aria-label={label}
            value={typed}
            returnKeyType="send"
            readable={isSending}
            onChangeText={onType}
            onSubmitEditing={onSend}
          />
        </View>
        <Text text={t(`alerts.${channel}.hint`)} size="sm" variant="secondary" />
        <Button
          text={t(`alerts.${channel}.send`)}
          size="lg"
          loading={isSending}
          disabled={isSending}
          onPress={onSend}
        />
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  form: { gap: 16, paddingHorizontal: 16, paddingTop: 12, paddingBottom: 20 },
  field: { gap: 8 },
});
