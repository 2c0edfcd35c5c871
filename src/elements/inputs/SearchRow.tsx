import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '../Button';
import { moderateScale } from '../scaling';
import { FormTextField } from './FormTextField';

export type SearchValues = { text: string };

type Props = {
  onSubmit: () => void;
  onChangeText?: (text: string) => void;
  onClear?: () => void;
  placeholder?: string;
  style?: StyleProp<ViewStyle>;
};

/** The field and the button of a search form. */
export const SearchRow = ({ onSubmit, onChangeText, onClear, placeholder, style }: Props) => {
  const { i18n } = useI18n();
  return (
    <View style={[styles.row, style]}>
      <View style={styles.field}>
        <FormTextField<SearchValues>
          name="text"
          variant="secondary"
          clearable
          compact
          placeholder={placeholder}
          aria-label={placeholder ?? i18n.t('buttons.search')}
          returnKeyType="search"
          returnKeyLabel="search"
          spellCheck={false}
          onSubmitEditing={onSubmit}
          onChangeText={onChangeText}
          onClear={onClear}
        />
      </View>
      <Button
        text={i18n.t('buttons.search')}
        textSize="lg"
        fullWidth={false}
        style={styles.button}
        onPress={onSubmit}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  field: { flex: 1 },
  button: { minWidth: moderateScale(82), flexShrink: 0 },
});
