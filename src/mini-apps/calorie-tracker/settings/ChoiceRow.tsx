import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { UNKNOWN } from '@/base/numberFormatter';
import { Button } from '@/elements/Button';
import { Icon } from '@/elements/Icon';
import type { DropdownSelectRef } from '@/elements/inputs/DropdownSelect/DropdownSelect';
import { ThemedDropdownSelect } from '@/elements/inputs/DropdownSelect/ThemedDropdownSelect';
import { Text } from '@/elements/Text';

type Props<Value extends string> = {
  label: string;
  /** The title of the list of options. */
  title: string;
  options: { label: string; value: Value }[];
  value: Value;
  onOpen: () => void;
  onChange: (value: Value) => void;
};

/** A label, and a small button that shows the chosen option and opens the list. */
export const ChoiceRow = <Value extends string>({ label, title, options, value, onOpen, onChange }: Props<Value>) => {
  const list = useRef<DropdownSelectRef>(null);
  const open = () => {
    onOpen();
    list.current?.open();
  };
  return (
    <View style={styles.row}>
      <Text text={`${label}:`} variant="secondary" />
      <Button
        text={options.find((option) => option.value === value)?.label ?? UNKNOWN}
        size="sm"
        variant="light_gray"
        fullWidth={false}
        after={<Icon name="arrowBottom" size={12} />}
        onPress={open}
      />
      <ThemedDropdownSelect<Value>
        ref={list}
        isRadio
        title={title}
        options={options}
        selectedValue={value}
        dropdownStyle={styles.hidden}
        onValueChange={onChange}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 8 },
  hidden: { display: 'none' },
});
