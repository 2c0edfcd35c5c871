import type { UserResponse } from '@/api/users/schemas';

/** Whether the profile has the data that clinics need. Users can't pay without it. */
export const isProfileComplete = ({ data }: UserResponse) => {
  const { first_name, last_name, gender, birthday_date } = data.attributes;
  return Boolean(first_name && last_name && gender && birthday_date);
};
