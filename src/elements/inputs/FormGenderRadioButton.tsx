import { useController } from 'react-hook-form';
import { FormField } from './FormField';
import { GenderRadioButton, type GenderRadioButtonProps } from './GenderRadioButton';

type Props = Omit<GenderRadioButtonProps, 'checked' | 'invalid' | 'onChange' | 'onBlur'> & {
  name: string;
};

export const FormGenderRadioButton = ({ name, value, ...rest }: Props) => {
  const { field, fieldState } = useController({ name });
  return (
    <FormField compact style={{ flexBasis: 0 }}>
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
