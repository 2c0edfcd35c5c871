import { useFormContext } from 'react-hook-form';
import { FormTextField } from '@/elements/inputs/FormTextField';
import { moderateScale } from '@/elements/scaling';

export type Note = { details: string };

type Props = { placeholder: string; disabled?: boolean; clearable?: boolean };

/** A text field for a note about a meal. Needs a `FormProvider` around it. */
export const NoteField = ({ placeholder, disabled, clearable }: Props) => {
  const { control } = useFormContext<Note>();
  return (
    <FormTextField
      name="details"
      control={control}
      variant="secondary"
      multiline
      numberOfLines={4}
      autoFocus
      clearable={clearable}
      placeholder={placeholder}
      spellCheck={false}
      disabled={disabled}
      style={{ height: moderateScale(104), paddingTop: 12, paddingBottom: 12, textAlignVertical: 'top' }}
    />
  );
};
