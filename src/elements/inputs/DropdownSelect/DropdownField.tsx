import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '../../Icon';
import { ScrollView } from '../../ScrollView';
import { Text, type TextProps } from '../../Text';
import { inputStyles } from './inputStyles';
import { palette } from './palette';

export type DropdownFieldProps = {
  placeholder?: string;
  label?: string;
  error?: string;
  helperText?: string;
  disabled?: boolean;
  /** Colour of the pressed field's border, its chips, and the focused search box. */
  primaryColor?: string;
  dropdownIcon?: ReactNode;
  labelStyle?: TextProps['style'];
  placeholderStyle?: TextProps['style'];
  /** `display: 'none'` leaves only the list, which is then opened through the ref. */
  dropdownStyle?: StyleProp<ViewStyle>;
  dropdownIconStyle?: StyleProp<ViewStyle>;
  dropdownContainerStyle?: StyleProp<ViewStyle>;
  dropdownErrorStyle?: StyleProp<ViewStyle>;
  dropdownErrorTextStyle?: TextProps['style'];
  dropdownHelperTextStyle?: TextProps['style'];
  selectedItemStyle?: TextProps['style'];
  multipleSelectedItemStyle?: TextProps['style'];
};

type Props = DropdownFieldProps & {
  isEmpty: boolean;
  isOpen: boolean;
  isMultiple?: boolean;
  primaryColor: string;
  /** The labels of the chosen options. */
  labels: ReactNode[];
  /** Called with the index of the label that was pressed, if any. */
  onOpen: (index?: number) => void;
};

const ARROW = <Icon name="arrowStrokeBottom" size={12} color={palette.dark} />;

/** The field that shows the choice, with its captions. */
export const DropdownField = ({
  isEmpty,
  isOpen,
  isMultiple,
  labels,
  onOpen,
  placeholder,
  label,
  error,
  helperText,
  disabled,
  primaryColor,
  dropdownIcon = ARROW,
  ...look
}: Props) => {
  const isHidden = StyleSheet.flatten(look.dropdownStyle)?.display === 'none';
  return (
    <View style={[styles.container, isHidden && styles.flat, look.dropdownContainerStyle]}>
      {label ? <Text text={label} style={[inputStyles.caption, styles.label, look.labelStyle]} /> : null}
      <Pressable
        role="combobox"
        aria-label={label || placeholder}
        aria-expanded={isOpen}
        disabled={disabled}
        style={({ pressed }) => [
          inputStyles.input,
          look.dropdownStyle,
          pressed && { borderWidth: 2, borderColor: primaryColor },
          Boolean(error) && !pressed && [styles.error, look.dropdownErrorStyle],
        ]}
        onPress={() => onOpen()}
      >
        <ScrollView
          horizontal
          // Otherwise a tap beside the labels would only close the keyboard, and not press the field.
          keyboardShouldPersistTaps="always"
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.chosen}
        >
          {labels.map((chosen, index) => (
            <Text
              key={index}
              disabled={disabled}
              style={
                isMultiple
                  ? [styles.chip, { backgroundColor: primaryColor }, look.multipleSelectedItemStyle]
                  : [styles.text, look.selectedItemStyle]
              }
              onPress={() => onOpen(index)}
            >
              {chosen}
            </Text>
          ))}
          {isEmpty && (
            <Text
              text={placeholder}
              disabled={disabled}
              style={[styles.text, look.placeholderStyle]}
              onPress={() => onOpen()}
            />
          )}
        </ScrollView>
        <View pointerEvents="none" style={[styles.icon, look.dropdownIconStyle]}>
          {dropdownIcon}
        </View>
      </Pressable>
      {error ? (
        <Text text={error} style={[inputStyles.caption, styles.errorText, look.dropdownErrorTextStyle]} />
      ) : helperText ? (
        <Text text={helperText} style={[inputStyles.caption, styles.helperText, look.dropdownHelperTextStyle]} />
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  container: { width: '100%', marginBottom: 23 },
  flat: { marginBottom: 0 },
  label: { marginBottom: 16, color: palette.gray },
  error: { borderWidth: 2, borderColor: palette.red },
  chosen: { alignItems: 'center' },
  text: { color: palette.black },
  chip: {
    marginRight: 10,
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: 10,
    overflow: 'hidden',
    color: palette.white,
  },
  icon: { position: 'absolute', right: 25, top: 25 },
  errorText: { marginTop: 8, color: palette.red },
  helperText: { marginTop: 8, color: palette.primary },
});
