import type { Ref } from 'react';
import { useController } from 'react-hook-form';
import type { DropdownSelectRef } from './DropdownSelect/DropdownSelect';
import type { Option, Value } from './DropdownSelect/options';
import { ThemedDropdownSelect } from './DropdownSelect/ThemedDropdownSelect';
import { FormFieldError } from './FormFieldError';

type Props = {
  name: string;
  /** The title of the window with the list. */
  title: string;
  options: readonly Option[];
  disabled?: boolean;
  isVisibleError?: boolean;
  ref?: Ref<DropdownSelectRef>;
};

/** Chooses a value of the enclosing form from a list. It has no visible field: open it through the ref. */
export const FormDropdown = ({ name, title, options, disabled, isVisibleError = true, ref }: Props) => {
  const { field, fieldState } = useController({ name });
  const choose = (value: Value) => {
    field.onChange(value);
    field.onBlur();
  };
  return (
    <>
      <ThemedDropdownSelect<Value>
        ref={ref}
        isRadio
        title={title}
        options={options}
        selectedValue={field.value}
        disabled={disabled}
        dropdownStyle={{ display: 'none' }}
        onValueChange={choose}
      />
      {isVisibleError && <FormFieldError error={fieldState.error} />}
    </>
  );
};
