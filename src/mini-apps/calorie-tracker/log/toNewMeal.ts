import { type Amounts, fillMissingAmounts } from '../amounts';
import type { NewMeal, Recognition } from '../api/calorieTrackerApiClient';
import { NAMELESS } from '../mealName';

export const amountsOf = ({ calories, macros }: Recognition): Amounts => ({ ...macros, calories });

/** The meal's name in each language. A missing one is replaced by that of another language. */
export const namesOf = ({ name, englishName, thaiName, indonesianName }: Recognition) => ({
  nameEn: englishName || thaiName || NAMELESS,
  nameTh: thaiName || englishName || NAMELESS,
  nameId: indonesianName || englishName || NAMELESS,
  name: name || englishName || thaiName || NAMELESS,
});

type Rest = Pick<NewMeal, 'comments' | 'imageName' | 'thumbnailName' | 'userId'>;

export const toNewMeal = (found: Recognition, rest: Rest, now: Date): NewMeal => ({
  ...namesOf(found),
  ...fillMissingAmounts(amountsOf(found)),
  ...rest,
  timestamp: now.toISOString(),
});
