import { type RegisterOptions, useController } from 'react-hook-form';
import { FormField } from './FormField';
import { GenderRadioButton, type GenderRadioButtonProps } from './GenderRadioButton';

type Props = Omit<GenderRadioButtonProps, 'checked' | 'invalid' | 'onChange' | 'onBlur'> & {
  name: string;
  compact?: boolean;
  defaultValue?: string;
  rules?: RegisterOptions;
};

export const FormGenderRadioButton = ({ name, value, compact, defaultValue, rules, ...rest }: Props) => {
  const { field, fieldState } = useController({ name, defaultValue, rules });
  return (
    <FormField compact={compact} style={{ flexBasis: 0 }}>
      <GenderRadioButton
        {...rest}
        value={value}
        checked={field.value === value}
        invalid={fieldState.invalid}
        onChange={() => field.onChange(value)}
        onBlur={field.onBlur}
      />
    </FormField>
  );
};
