import {
  type ComponentProps,
  type ReactElement,
  type ReactNode,
  type Ref,
  useEffect,
  useImperativeHandle,
  useState,
} from 'react';
import { View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Modal } from '../../Modal';
import { useKept } from '../../visit/useKept';
import { CheckBox } from './CheckBox';
import { DropdownField, type DropdownFieldProps } from './DropdownField';
import { type ListLook, OptionList } from './OptionList';
import {
  allValues,
  type Option,
  readLabel,
  readValue,
  type Section,
  searchOptions,
  toggleValue,
  toSections,
  type Value,
} from './options';
import { palette } from './palette';
import { SearchBox, type SearchControls } from './SearchBox';

export type DropdownSelectRef = { open: () => void; close: () => void };

type Choice<V> =
  | { isMultiple?: false; selectedValue?: V | null; onValueChange?: (value: V) => void }
  | { isMultiple: true; selectedValue?: readonly V[]; onValueChange?: (values: V[]) => void };

export type DropdownSelectProps<V extends Value> = Choice<V> &
  DropdownFieldProps & {
    options: readonly (Option | Section)[];
    optionLabel?: string;
    optionValue?: string;
    isRadio?: boolean;
    isSearchable?: boolean;
    /** Of the list's window. */
    title?: string;
    autoCloseOnSelect?: boolean;
    maxSelectableItems?: number;
    listHeaderComponent?: ReactNode;
    listFooterComponent?: ReactElement;
    listEmptyComponent?: ReactElement;
    listComponentStyles?: ListLook;
    listControls?: {
      hideSelectAll?: boolean;
      selectAllText?: string;
      unselectAllText?: string;
      emptyListMessage?: string;
    };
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
  const {
    options,
    optionLabel = 'label',
    optionValue = 'value',
    isMultiple = false,
    isRadio = false,
    isSearchable = false,
    selectedValue,
    title,
    autoCloseOnSelect = true,
    maxSelectableItems,
    listControls,
    searchControls,
    modalControls,
    primaryColor = palette.gray,
    ref,
  } = props;
  const { i18n } = useI18n();
  const keys = { optionLabel, optionValue };
  const [isOpen, setOpen] = useKept(`open ${title}`, false);
  const [text, setText] = useKept(`search ${title}`, '');
  const [target, setTarget] = useState<Value>();
  const [selected, setSelected] = useState(() => valuesOf<V>(selectedValue));

  useEffect(() => setSelected(valuesOf<V>(selectedValue)), [selectedValue]);

  const all = toSections(options);
  const sections = searchOptions(all, text, keys);
  const listed = sections.flatMap(({ data }) => data);
  const choosable = allValues<V>(listed, keys);
  const isAllSelected = choosable.every((value) => selected.includes(value));

  const open = () => setOpen(true);
  const close = () => {
    setOpen(false);
    setText('');
    setTarget(undefined);
  };
  useImperativeHandle(ref, () => ({ open, close }));

  const press = (value: Value) => {
    if (props.isMultiple) {
      const next = toggleValue(selected, value as V, maxSelectableItems);
      if (next === selected) return;
      setSelected(next);
      props.onValueChange?.([...next]);
      return;
    }
    setSelected([value as V]);
    props.onValueChange?.(value as V);
    if (autoCloseOnSelect) close();
  };

  const everyOption = all.flatMap(({ data }) => data);
  const chosen = selected.flatMap((value) => {
    const option = everyOption.find((other) => readValue(other, keys) === value);
    const label = option && readLabel(option, keys);
    return label ? [{ value, label }] : [];
  });

  return (
    <>
      <DropdownField
        {...props}
        placeholder={props.placeholder ?? i18n.t('texts.select_an_option')}
        primaryColor={primaryColor}
        isEmpty={selected.length === 0}
        isOpen={isOpen}
        isMultiple={isMultiple}
        labels={chosen.map(({ label }) => label)}
        onOpen={(index) => {
          if (index !== undefined) setTarget(chosen[index]?.value);
          open();
        }}
      />
      <Modal fillsBottom visible={isOpen} title={title} modalControls={modalControls} onRequestClose={close}>
        <OptionList
          sections={sections}
          keys={keys}
          selected={selected}
          isRadio={isRadio}
          hasSearch={isSearchable}
          target={target}
          empty={props.listEmptyComponent}
          emptyMessage={listControls?.emptyListMessage}
          look={props.listComponentStyles}
          header={
            <>
              {isSearchable && (
                <SearchBox value={text} onChange={setText} primaryColor={primaryColor} controls={searchControls} />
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
          footer={props.listFooterComponent}
          onPress={press}
        />
      </Modal>
    </>
  );
};
