import { StyleSheet, View } from 'react-native';
import { country } from '@/base/country';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Heading } from '@/elements/Heading';
import { TextField, type TextFieldProps } from '@/elements/inputs/TextField';
import { Text } from '@/elements/Text';
import { CardWindow } from '@/elements/windows/CardWindow';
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
    <CardWindow visible={visible} onClose={isSending ? undefined : onClose}>
      <Heading text={t(`alerts.${channel}.setup`)} textAlign="center" />
      <View style={styles.field}>
        <Text text={label} weight="medium" textAlign="center" />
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
      <Text text={t(`alerts.${channel}.hint`)} size="sm" variant="secondary" textAlign="center" />
      <Button text={t(`alerts.${channel}.send`)} size="lg" loading={isSending} disabled={isSending} onPress={onSend} />
    </CardWindow>
  );
};

const styles = StyleSheet.create({ field: { width: '100%', gap: 8 } });
