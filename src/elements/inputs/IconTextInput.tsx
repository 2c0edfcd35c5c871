import { type ReactNode, type Ref, useImperativeHandle } from 'react';
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { TextFieldIcon } from './TextFieldIcon';
import { useFocusOnceOpen } from './useFocusOnceOpen';

export type IconTextInputProps = TextInputProps & {
  disabled?: boolean;
  /** Can be read but not changed, without the dimming of a disabled field. */
  readable?: boolean;
  iconBefore?: ReactNode;
  iconAfter?: ReactNode;
  onPressIconBefore?: () => void;
  onPressIconAfter?: () => void;
  ref?: Ref<TextInput>;
};

/** A text input with icons at its ends. Both kinds of text fields are built on it. */
export const IconTextInput = ({
  disabled,
  readable,
  iconBefore,
  iconAfter,
  onPressIconBefore,
  onPressIconAfter,
  selectTextOnFocus,
  allowFontScaling = false,
  autoFocus = false,
  ref,
  style,
  ...rest
}: IconTextInputProps) => {
  const input = useFocusOnceOpen(autoFocus);
  useImperativeHandle(ref, () => input.current as TextInput, [input]);
  const isEditable = !disabled && !readable;
  return (
    <View style={styles.area}>
      {iconBefore && (
        <TextFieldIcon disabled={disabled} onPress={onPressIconBefore}>
          {iconBefore}
        </TextFieldIcon>
      )}
      <TextInput
        {...rest}
        ref={input}
        allowFontScaling={allowFontScaling}
        editable={isEditable}
        selectTextOnFocus={isEditable && selectTextOnFocus}
        style={[
          styles.input,
          { paddingLeft: iconBefore ? WITH_ICON : INSET, paddingRight: iconAfter ? WITH_ICON : INSET },
          style,
        ]}
      />
      {iconAfter && (
        <TextFieldIcon right disabled={disabled} onPress={onPressIconAfter}>
          {iconAfter}
        </TextFieldIcon>
      )}
    </View>
  );
};

const INSET = 16;
const WITH_ICON = 52;

const styles = StyleSheet.create({
  area: { flex: 1 },
  input: { width: '100%', paddingVertical: 0, outlineStyle: 'solid', outlineWidth: 0 },
});
