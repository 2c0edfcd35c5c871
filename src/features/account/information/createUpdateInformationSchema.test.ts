import '@/app/texts';
import { createLookup } from '@/base/texts/lookup';
import { createObtainInformationSchema } from '@/elements/inputs/createObtainInformationSchema';
import { createUpdateInformationSchema } from './createUpdateInformationSchema';

const i18n = createLookup('en');
const TOO_LONG = 'Must contain no more than 150 characters';

test.each([
  ['first_name', 'a'.repeat(151), TOO_LONG, TOO_LONG],
  ['first_name', '', 'First name is required', 'First name is required'],
  ['last_name', 'a'.repeat(150), undefined, undefined],
  ['my_account_attributes.gender', '', 'Gender is required', undefined],
  ['my_account_attributes.national_id', '1'.repeat(151), undefined, TOO_LONG],
] as const)('validates %s at the first sign-in and in the settings (case %#)', (field, value, atSignIn, inSettings) => {
  const judge = (rules: object) =>
    (rules as Record<string, ((value: string) => unknown) | undefined>)[`user.${field}`]?.(value);
  expect([judge(createObtainInformationSchema(i18n)), judge(createUpdateInformationSchema(i18n))]).toEqual([
    atSignIn,
    inSettings,
  ]);
});
