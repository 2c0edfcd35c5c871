import { type RegisterOptions, useController } from 'react-hook-form';
import { readDay } from '@/base/time/days';
import { FormField } from '../FormField';
import { FormFieldError } from '../FormFieldError';
import { InlineDatePicker, type InlineDatePickerProps } from './InlineDatePicker';

type Props = Omit<InlineDatePickerProps, 'date' | 'invalid' | 'onChange' | 'onBlur' | 'formatter'> & {
  name: string;
  /** How a picked date is kept in the form. */
  formatter: (date: Date) => string;
  /** How it is shown, when that is something else. */
  formatterValue?: (date: Date) => string;
  onChangeDate?: (text: string) => void;
  compact?: boolean;
  defaultValue?: string;
  rules?: RegisterOptions;
  isVisibleError?: boolean;
};

export const FormInlineDatePicker = ({
  name,
  formatter,
  formatterValue = formatter,
  onChangeDate,
  compact,
  defaultValue,
  rules,
  isVisibleError = true,
  ...rest
}: Props) => {
  const { field, fieldState } = useController({ name, defaultValue, rules });
  const pick = (date: Date) => {
    const text = formatter(date);
    field.onChange(text);
    onChangeDate?.(text);
  };
  return (
    <FormField compact={compact}>
      <InlineDatePicker
        {...rest}
        date={readDay(field.value)}
        formatter={formatterValue}
        invalid={fieldState.invalid}
        onChange={pick}
        onBlur={field.onBlur}
      />
      {isVisibleError && <FormFieldError error={fieldState.error} />}
    </FormField>
  );
};
