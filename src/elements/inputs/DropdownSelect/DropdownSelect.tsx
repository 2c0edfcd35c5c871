import { type ComponentProps, type ReactNode, type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { useVisitState } from '../../visit/useVisitState';
import { Modal } from '../../windows/Modal';
import { CheckBox } from './CheckBox';
import { DropdownField, type DropdownFieldProps } from './DropdownField';
import { OptionList, type OptionListProps } from './OptionList';
import { groupsOf, type Option, type Section, searchGroups, toggleValue, type Value } from './options';
import { palette } from './palette';
import { SearchBox, type SearchControls } from './SearchBox';

export type DropdownSelectRef = { open: () => void; close: () => void };

type Choice<V> =
  | { isMultiple?: false; selectedValue?: V | null; onValueChange?: (value: V) => void }
  | { isMultiple: true; selectedValue?: readonly V[]; onValueChange?: (values: V[]) => void };

export type DropdownSelectProps<V extends Value> = Choice<V> &
  DropdownFieldProps &
  OptionListProps & {
    options: readonly (Option | Section)[];
    /** The keys of an option's label and value. */
    optionLabel?: string;
    optionValue?: string;
    /** The title of the window with the list. */
    title?: string;
    autoCloseOnSelect?: boolean;
    maxSelectableItems?: number;
    listHeaderComponent?: ReactNode;
    searchControls?: SearchControls;
    modalControls?: ComponentProps<typeof Modal>['modalControls'];
    ref?: Ref<DropdownSelectRef>;
  };

const valuesOf = <V extends Value>(selection: V | readonly V[] | null | undefined): readonly V[] => {
  if (Array.isArray(selection)) return selection;
  return selection === undefined || selection === null || selection === '' ? [] : [selection as V];
};

/** A field that opens a list to choose from. */
export const DropdownSelect = <V extends Value>(props: DropdownSelectProps<V>) => {
  const { selectedValue, title, listControls, primaryColor = palette.gray, autoCloseOnSelect = true, ref } = props;
  const { i18n } = useI18n();
  const [isOpen, setOpen] = useVisitState(`open ${title}`, false);
  const [text, setText] = useVisitState(`search ${title}`, '');
  const [target, setTarget] = useState<Value>();
  const [selected, setSelected] = useState(() => valuesOf<V>(selectedValue));

  useEffect(() => setSelected(valuesOf<V>(selectedValue)), [selectedValue]);

  const all = groupsOf(props.options, props.optionLabel, props.optionValue);
  const groups = searchGroups(all, text);
  const listed = groups.flatMap(({ items }) => items);
  const choosable = listed.flatMap(({ value, isDisabled }) => (isDisabled ? [] : (value as V)));
  const isAllSelected = choosable.every((value) => selected.includes(value));
  const chosen = selected.flatMap(
    (value) => all.flatMap(({ items }) => items).find((item) => item.value === value && item.label !== '') ?? [],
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
    if (autoCloseOnSelect) close();
  };

  return (
    <>
      <DropdownField
        {...props}
        placeholder={props.placeholder ?? i18n.t('texts.select_an_option')}
        primaryColor={primaryColor}
        isEmpty={selected.length === 0}
        isOpen={isOpen}
        labels={chosen.map(({ label }) => label)}
        onOpen={(index) => {
          if (index !== undefined) setTarget(chosen[index]?.value);
          open();
        }}
      />
      <Modal fillsBottom visible={isOpen} title={title} modalControls={props.modalControls} onRequestClose={close}>
        <OptionList
          {...props}
          groups={groups}
          searched={text}
          selected={selected}
          target={target}
          header={
            <>
              {props.isSearchable && (
                <SearchBox
                  value={text}
                  onChange={setText}
                  primaryColor={primaryColor}
                  controls={props.searchControls}
                />
              )}
              {props.listHeaderComponent}
              {props.isMultiple && !listControls?.hideSelectAll && listed.length > 1 && (
                <View style={{ paddingHorizontal: 20, paddingVertical: 10 }}>
                  <CheckBox
                    label={
                      isAllSelected
                        ? (listControls?.unselectAllText ?? i18n.t('buttons.clear_all'))
                        : (listControls?.selectAllText ?? i18n.t('buttons.select_all'))
                    }
                    value={isAllSelected}
                    onChange={() => props.onValueChange?.(isAllSelected ? [] : choosable)}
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
