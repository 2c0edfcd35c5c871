import { COUNTRY } from '@/base/country';
import { formatPhoneNational } from './formatPhoneNational';
import { useProfile } from './useProfile';

/** The member's phone number, for messages to agents, who find an account by its number. */
export const useOwnPhoneNumber = () => {
  const { mobile, country_code } = useProfile().data?.data.attributes ?? {};
  return formatPhoneNational(mobile, country_code || COUNTRY);
};
