import type { ReactNode } from 'react';
import {
  type Control,
  type FieldPath,
  type FieldPathValue,
  type FieldValues,
  type RegisterOptions,
  useController,
} from 'react-hook-form';
import { useI18n } from '@/base/texts/useI18n';
import { Icon } from '../Icon';
import { IconButton } from '../IconButton';
import { FloatingLabelTextField, type FloatingLabelTextFieldProps } from './FloatingLabelTextField';
import { FormField } from './FormField';
import { FormFieldError } from './FormFieldError';
import { FormLabel } from './FormLabel';
import { TextField } from './TextField';

type Props<Values extends FieldValues, Name extends FieldPath<Values>> = Omit<
  FloatingLabelTextFieldProps,
  'label' | 'value' | 'defaultValue' | 'iconAfter' | 'onPressIconAfter' | 'invalid' | 'ref'
> & {
  name: Name;
  /** By default the enclosing form. */
  control?: Control<Values>;
  defaultValue?: FieldPathValue<Values, Name>;
  rules?: RegisterOptions<Values, Name>;
  /** "primary" has a floating label, "secondary" is round with the label above. */
  variant?: 'primary' | 'secondary';
  label?: ReactNode;
  clearable?: boolean;
  compact?: boolean;
  isVisibleError?: boolean;
  onClear?: () => void;
};

const asNumber = (text: string) => text.replace(/[^0-9.,]/g, '');

/** A text field bound to one value of a form. */
export const FormTextField = <Values extends FieldValues, Name extends FieldPath<Values> = FieldPath<Values>>({
  name,
  control,
  defaultValue,
  rules,
  variant = 'primary',
  label,
  before,
  after,
  clearable,
  compact,
  isVisibleError = true,
  onChangeText,
  onBlur,
  onClear,
  ...rest
}: Props<Values, Name>) => {
  const { i18n } = useI18n();
  const { field, fieldState } = useController<Values, Name>({ name, control, defaultValue, rules });

  const change = (typed: string) => {
    const isNumber = rest.keyboardType === 'decimal-pad' || rest.keyboardType === 'numeric';
    const text = isNumber ? asNumber(typed) : typed;
    field.onChange(text);
    onChangeText?.(text);
  };

  const clear = () => {
    field.onChange('');
    onChangeText?.('');
    onClear?.();
  };

  const shared = {
    ...rest,
    ref: field.ref,
    value: field.value === undefined || field.value === null ? '' : String(field.value),
    invalid: fieldState.invalid,
    onChangeText: change,
    onBlur: (event) => {
      field.onBlur();
      onBlur?.(event);
    },
    iconAfter: clearable && Boolean(field.value) && (
      <IconButton
        aria-label={i18n.t('buttons.clear')}
        variant="quinary"
        disabled={rest.disabled || rest.readable}
        style={{ width: 15, height: 15, borderRadius: 50 }}
        onPress={clear}
      >
        <Icon name="close" size={8} variant="light" />
      </IconButton>
    ),
  } satisfies FloatingLabelTextFieldProps;

  return (
    <FormField compact={compact}>
      {variant === 'primary' ? (
        <FloatingLabelTextField
          {...shared}
          label={typeof label === 'string' ? label : undefined}
          before={before}
          after={after}
        />
      ) : (
        <>
          {label && <FormLabel>{label}</FormLabel>}
          <TextField aria-label={typeof label === 'string' ? label : rest.placeholder} {...shared} />
        </>
      )}
      {isVisibleError && <FormFieldError error={fieldState.error} />}
    </FormField>
  );
};
