import { useAuthSession } from '@/api/session/authSession';
import { formatPhoneNational } from '@/api/users/formatPhoneNational';
import { useProfile } from '@/api/users/useProfile';

/** For messages to clinics, which know people by their number. */
export const useOwnNumber = () => {
  const { data: person } = useAuthSession();
  const id = Number(person?.id) || 0;
  const { data } = useProfile({ params: { id }, queryOptions: { enabled: id > 0 } });
  return formatPhoneNational(data?.data.attributes.mobile, data?.data.attributes.country_code);
};
