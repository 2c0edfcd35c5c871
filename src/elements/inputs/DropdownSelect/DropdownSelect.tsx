import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Modal } from '../../Modal';
import { useKept } from '../../visit/useKept';
import { CheckBox } from './CheckBox';
import { DropdownField, type DropdownFieldProps } from './DropdownField';
import { OptionList, type OptionListProps } from './OptionList';
import { type Option, type Section, searchSections, sectionsOf, toggleValue, type Value } from './options';
import { SearchBox } from './SearchBox';

export type DropdownSelectRef = { open: () => void; close: () => void };

type Choice<V> =
  | { isMultiple?: false; selectedValue?: V | null; onValueChange?: (value: V) => void }
  | { isMultiple: true; selectedValue?: readonly V[]; onValueChange?: (values: V[]) => void };

export type DropdownSelectProps<V extends Value> = Choice<V> &
  DropdownFieldProps &
  OptionListProps & {
    options: readonly (Option | Section)[];
    /** Of the list's window. */
    title?: string;
    maxSelectableItems?: number;
    ref?: Ref<DropdownSelectRef>;
  };

const valuesOf = <V extends Value>(selection: V | readonly V[] | null | undefined): readonly V[] => {
  if (Array.isArray(selection)) return selection;
  return selection === undefined || selection === null || selection === '' ? [] : [selection as V];
};

/** A field that opens a list to choose from. */
export const DropdownSelect = <V extends Value>(props: DropdownSelectProps<V>) => {
  const { selectedValue, title, ref } = props;
  const { i18n } = useI18n();
  const [isOpen, setOpen] = useKept(`open ${title}`, false);
  const [text, setText] = useKept(`search ${title}`, '');
  const [target, setTarget] = useState<Value>();
  const [selected, setSelected] = useState(() => valuesOf<V>(selectedValue));

  useEffect(() => setSelected(valuesOf<V>(selectedValue)), [selectedValue]);

  const all = sectionsOf(props.options);
  const sections = searchSections(all, text);
  const listed = sections.flatMap(({ data }) => data);
  const choosable = listed.flatMap(({ value, disabled }) => (disabled ? [] : (value as V)));
  const isAllSelected = choosable.every((value) => selected.includes(value));
  const chosen = selected.flatMap(
    (value) => all.flatMap(({ data }) => data).find((item) => item.value === value && item.label !== '') ?? [],
  );

  const open = () => setOpen(true);
  const close = () => {
    setOpen(false);
    setText('');
    setTarget(undefined);
  };
  useImperativeHandle(ref, () => ({ open, close }));

  const press = (value: Value) => {
    if (props.isMultiple) {
      const next = toggleValue(selected, value as V, props.maxSelectableItems);
      if (next === selected) return;
      setSelected(next);
      props.onValueChange?.([...next]);
      return;
    }
    setSelected([value as V]);
    props.onValueChange?.(value as V);
    close();
  };

  return (
    <>
      <DropdownField
        {...props}
        placeholder={props.placeholder ?? i18n.t('texts.select_an_option')}
        isEmpty={selected.length === 0}
        isOpen={isOpen}
        labels={chosen.map(({ label }) => label)}
        onOpen={(index) => {
          if (index !== undefined) setTarget(chosen[index]?.value);
          open();
        }}
      />
      <Modal fillsBottom visible={isOpen} title={title} onRequestClose={close}>
        <OptionList
          {...props}
          sections={sections}
          selected={selected}
          target={target}
          header={
            <>
              {props.isSearchable && <SearchBox value={text} onChange={setText} />}
              {props.isMultiple && listed.length > 1 && (
                <View style={{ paddingHorizontal: 20, paddingVertical: 10 }}>
                  <CheckBox
                    label={i18n.t(isAllSelected ? 'buttons.clear_all' : 'buttons.select_all')}
                    value={isAllSelected}
                    onPress={() => props.onValueChange?.(isAllSelected ? [] : choosable)}
                  />
                </View>
              )}
            </>
          }
          onPress={press}
        />
      </Modal>
    </>
  );
};
