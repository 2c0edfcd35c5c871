import { type RegisterOptions, useController } from 'react-hook-form';
import { FormField } from './FormField';
import { RadioButton, type RadioButtonProps } from './RadioButton';

type Value = string | number | boolean;

type Props = Omit<RadioButtonProps, 'checked' | 'invalid' | 'onChange' | 'onBlur'> & {
  name: string;
  /** The form's value if this button is chosen. */
  value: Value;
  defaultValue?: Value;
  rules?: RegisterOptions;
};

export const FormRadioButton = ({ name, value, defaultValue, rules, ...rest }: Props) => {
  const { field, fieldState } = useController({ name, defaultValue, rules });
  return (
    <FormField compact style={{ flex: 1 }}>
      <RadioButton
        {...rest}
        checked={field.value === value}
        invalid={fieldState.invalid}
        onChange={() => field.onChange(value)}
        onBlur={field.onBlur}
      />
    </FormField>
  );
};
