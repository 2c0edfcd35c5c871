import { formatPhoneNational } from './formatPhoneNational';
import { useProfile } from './useProfile';

/** For messages to those who know people by their number. */
export const useOwnPhoneNumber = () => {
  const { mobile, country_code } = useProfile().data?.data.attributes ?? {};
  return formatPhoneNational(mobile, country_code);
};
