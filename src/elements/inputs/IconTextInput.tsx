import { type ReactNode, type Ref, useImperativeHandle } from 'react';
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { useFocusOnceOpen } from './useFocusOnceOpen';

export type IconTextInputProps = TextInputProps & {
  disabled?: boolean;
  /** Can be read but not changed, without the dimming of a disabled field. */
  readable?: boolean;
  /** Lies over its end. */
  iconAfter?: ReactNode;
  ref?: Ref<TextInput>;
};

/** The phone's text input; both text fields are drawn around it. */
export const IconTextInput = ({
  disabled,
  readable,
  iconAfter,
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
      <TextInput
        {...rest}
        ref={input}
        allowFontScaling={allowFontScaling}
        editable={isEditable}
        selectTextOnFocus={isEditable && selectTextOnFocus}
        style={[styles.input, { paddingRight: iconAfter ? WITH_ICON : INSET }, style]}
      />
      {iconAfter && (
        <View pointerEvents="box-none" style={styles.icon}>
          {iconAfter}
        </View>
      )}
    </View>
  );
};

const INSET = 16;
const WITH_ICON = 52;

const styles = StyleSheet.create({
  area: { flex: 1 },
  input: { width: '100%', paddingVertical: 0, paddingLeft: INSET, outlineStyle: 'solid', outlineWidth: 0 },
  icon: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: 0,
    width: 48,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
