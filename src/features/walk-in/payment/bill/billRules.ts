import type { Lookup } from '@/base/texts/lookup';
import type { Rules } from '@/elements/inputs/rulesResolver';
import type { LocalFile } from '@/platform/files/types';
import { parseBillAmount } from './parseBillAmount';

export type OfflinePaymentFormValues = {
  /** The amount as typed: see `parseBillAmount`. */
  consumption: string;
  branch_id: number | undefined;
  receipt: LocalFile | undefined;
};

export const billRules = (i18n: Lookup): Rules<OfflinePaymentFormValues> => ({
  consumption: (_, { consumption }) => {
    const name = i18n.t('texts.consumption');
    if (!consumption) return i18n.t('validations.required', { name });
    if (parseBillAmount(consumption) > 0) return undefined;
    return i18n.t(/[1-9]/.test(consumption) ? 'validations.numeric' : 'validations.greater_zero', { name });
  },
  branch_id: (_, { branch_id }) =>
    branch_id ? undefined : i18n.t('validations.required', { name: i18n.t('texts.branch') }),
});
