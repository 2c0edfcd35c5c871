import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { inputStyles } from './inputStyles';
import { palette } from './palette';

type Props = { value: string; onChange: (text: string) => void };

export const SearchBox = ({ value, onChange }: Props) => {
  const { i18n } = useI18n();
  const [isFocused, setFocused] = useState(false);
  return (
    <View style={styles.container}>
      <TextInput
        aria-label={i18n.t('buttons.search')}
        returnKeyType="search"
        placeholder={i18n.t('buttons.search')}
        value={value}
        style={[inputStyles.input, isFocused && styles.focused]}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        onChangeText={onChange}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  container: { marginHorizontal: 23, marginTop: 14, marginBottom: 8 },
  focused: { borderColor: palette.gray },
});
