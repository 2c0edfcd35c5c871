import { useForm } from 'react-hook-form';
import { apiClient } from '@/api/client/apiClient';
import { getAuthSession } from '@/api/session/authSession';
import { setFirebaseUserProperty } from '@/base/analytics/firebaseEvents';
import { useI18n } from '@/base/texts/useI18n';
import { createObtainInformationSchema, type PersonValues } from '@/elements/inputs/createObtainInformationSchema';
import { rulesResolver } from '@/elements/inputs/rulesResolver';
import { showServerError } from '@/elements/inputs/showServerError';
import { useSubmit } from '@/elements/inputs/useSubmit';

type Options = {
  defaultValues: PersonValues;
  /** Called when the answers are sent, before the response. */
  onSend?: (answers: PersonValues['user']['my_account_attributes']) => void;
  onSaved: () => unknown;
};

/** The form for a member's personal data, which is saved in their account. */
export const usePersonForm = ({ defaultValues, onSend, onSaved }: Options) => {
  const { i18n } = useI18n();
  const form = useForm({ defaultValues, resolver: rulesResolver(createObtainInformationSchema(i18n)) });

  const save = useSubmit(form, async (values) => {
    const id = Number(getAuthSession().id);
    if (!id) return;
    const answers = values.user.my_account_attributes;
    setFirebaseUserProperty({ event: 'user_gender', value: answers.gender });
    onSend?.(answers);
    try {
      await apiClient.put('/api/v3/users/:id', values, { params: { id } });
      await onSaved();
    } catch (error) {
      showServerError(form, error);
    }
  });

  return { form, save };
};
