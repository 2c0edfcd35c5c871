import type { UserResponse } from '@/api/users/schemas';

/** Clinics need to know who comes: nobody can pay before these fields are filled in. */
export const isProfileComplete = ({ data }: UserResponse) => {
  const { first_name, last_name, gender, birthday_date } = data.attributes;
  return Boolean(first_name && last_name && gender && birthday_date);
};
