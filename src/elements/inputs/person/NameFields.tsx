import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { FormTextField } from '../FormTextField';
import { Question } from './Question';

/** First and last name with their label, in a form of `PersonValues`. */
export const NameFields = ({ disabled }: { disabled: boolean }) => {
  const { i18n } = useI18n();
  const nameField = (name: string, label: string) => (
    <View style={styles.share}>
      <FormTextField
        name={name}
        label={label}
        placeholder={label}
        clearable
        compact
        spellCheck={false}
        disabled={disabled}
      />
    </View>
  );
  return (
    <Question text={i18n.t('inputs.name')}>
      <View style={styles.row}>
        {nameField('user.first_name', i18n.t('inputs.first_name'))}
        {nameField('user.last_name', i18n.t('inputs.last_name'))}
      </View>
    </Question>
  );
};

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 14 }, share: { flex: 1 } });
