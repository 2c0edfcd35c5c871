import { useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { inputStyles } from './inputStyles';

export type SearchControls = {
  textInputStyle?: StyleProp<TextStyle>;
  textInputContainerStyle?: StyleProp<ViewStyle>;
  textInputProps?: TextInputProps;
  /** Called with every search text. */
  searchCallback?: (text: string) => void;
};

type Props = { value: string; onChange: (text: string) => void; primaryColor: string; controls?: SearchControls };

export const SearchBox = ({ value, onChange, primaryColor, controls }: Props) => {
  const { i18n } = useI18n();
  const [isFocused, setFocused] = useState(false);
  const placeholder = controls?.textInputProps?.placeholder ?? i18n.t('buttons.search');
  return (
    <View style={[styles.container, controls?.textInputContainerStyle]}>
      <TextInput
        aria-label={placeholder}
        returnKeyType="search"
        {...controls?.textInputProps}
        placeholder={placeholder}
        value={value}
        style={[inputStyles.input, isFocused && { borderColor: primaryColor }, controls?.textInputStyle]}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        onChangeText={(text) => {
          onChange(text);
          controls?.searchCallback?.(text);
        }}
      />
    </View>
  );
};

const styles = StyleSheet.create({ container: { marginHorizontal: 23, marginTop: 14, marginBottom: 8 } });
