import { type InfiniteData, useInfiniteQuery, useQuery } from '@tanstack/react-query';
import { unlessGone } from '@/api/client/unlessGone';
import { queryClient } from '@/api/queryClient';
import { ExpectedError } from '@/platform/errorReports/reportError';
import { calorieClient, type ListedMeal, type NewMeal } from './calorieClient';

const MEALS = 'calorie_tracker_meals';
const PAGE = 30;
const MINUTE = 60_000;

const readPage = async (userId: string, lastDocId: string, signal?: AbortSignal) => {
  const queries = { userId, limit: PAGE, lastDocId };
  const answer = await calorieClient.get('/calorieTrackerMealDataHandler', { queries, signal });
  // Read as an empty page, it would end the list.
  if (!Array.isArray(answer?.meals)) throw new ExpectedError('The meals came without a list');
  return answer.meals;
};

/** Only an empty page says that there are no more. */
export const useMeals = (userId: string) =>
  useInfiniteQuery({
    queryKey: [MEALS, userId],
    queryFn: ({ pageParam, signal }) => readPage(userId, pageParam, signal),
    initialPageParam: '',
    getNextPageParam: (page) => page.at(-1)?.id,
    staleTime: MINUTE,
    gcTime: MINUTE,
  });

/** Ends when the lists on screen have been read again. */
const refreshMeals = () => queryClient.invalidateQueries({ queryKey: [MEALS] });

export const createMeal = async (meal: NewMeal) => {
  await calorieClient.post('/calorieTrackerMealDataHandler', meal, {
    about: meal.name,
    findDone: async () => {
      const latest = await readPage(meal.userId, '');
      return latest.find(({ imageName, timestamp }) =>
        meal.imageName ? imageName === meal.imageName : timestamp === meal.timestamp,
      );
    },
  });
  await refreshMeals();
};

export const deleteMeal = async (userId: string, id: string) => {
  await calorieClient
    .delete('/calorieTrackerMealDataHandler', undefined, { queries: { id, userId } })
    .catch(unlessGone);
  // It is gone even if the list can't be read again right now.
  queryClient.setQueriesData<InfiniteData<ListedMeal[]>>({ queryKey: [MEALS] }, (known) => {
    return known && { ...known, pages: known.pages.map((page) => page.filter((meal) => meal.id !== id)) };
  });
  await refreshMeals();
};

export const saveComments = (userId: string, id: string, comments: string) =>
  calorieClient.patch('/calorieTrackerMealDataHandler', { comments, userId }, { queries: { id } });

/** Read anew each time that somebody looks at it. */
export const useMeal = (userId: string, mealId: string) =>
  useQuery({
    queryKey: ['calorie_tracker_meal', userId, mealId],
    queryFn: ({ signal }) =>
      calorieClient.get('/calorieTrackerMealDataHandler/meal', { queries: { userId, mealId }, signal }),
    gcTime: 0,
  });

/** Where a stored picture can be read; the address is good for ten minutes at least. */
export const useMealPicture = (imageName: string | undefined) =>
  useQuery({
    queryKey: ['calorie_tracker_image_meal', imageName],
    queryFn: ({ signal }) =>
      calorieClient.get('/getMealImageSignedUrl', { queries: { imageName: imageName ?? '' }, signal }),
    enabled: Boolean(imageName),
    staleTime: 10 * MINUTE,
    gcTime: 10 * MINUTE,
  });
