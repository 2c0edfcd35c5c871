import { type InfiniteData, useInfiniteQuery, useQuery } from '@tanstack/react-query';
import { ignoreNotFound } from '@/api/client/ignoreNotFound';
import { queryClient } from '@/api/queryClient';
import { MINUTE } from '@/base/time/units';
import { fetchList } from '@/mini-app-shared/fetchList';
import { reportError } from '@/platform/errorReports/reportError';
import { calorieTrackerApiClient, type ListedMeal, type NewMeal } from './calorieTrackerApiClient';
import { resetTotals } from './totals';

const MEALS = 'calorie_tracker_meals';
const PAGE_SIZE = 30;

const fetchPage = (userId: string, lastDocId: string, signal?: AbortSignal) => {
  const queries = { userId, limit: PAGE_SIZE, lastDocId };
  return fetchList(
    () => calorieTrackerApiClient.get('/calorieTrackerMealDataHandler', { queries, signal }),
    ({ meals }) => meals,
  );
};

/**
 * Finds a meal in the service's list, whose order isn't documented. Looks at the first page, then at those after the `last` meal
 * that the phone knows, and then at the rest.
 */
const findMeal = async (
  userId: string,
  isMatch: (meal: ListedMeal) => boolean,
  after = '',
  last = '',
): Promise<ListedMeal | undefined> => {
  const page = await fetchPage(userId, after);
  const next = page.at(-1)?.id;
  const found = page.find(isMatch) ?? (last ? await findMeal(userId, isMatch, last) : undefined);
  return found ?? (next ? findMeal(userId, isMatch, next) : undefined);
};

/** The user's meals, page by page. Only an empty page marks the end. Pass `refetchOnMount: false` if a cached list will do. */
export const useMeals = (userId: string, { refetchOnMount = true } = {}) =>
  useInfiniteQuery({
    queryKey: [MEALS, userId],
    queryFn: ({ pageParam, signal }) => fetchPage(userId, pageParam, signal),
    initialPageParam: '',
    getNextPageParam: (page) => page.at(-1)?.id,
    staleTime: MINUTE,
    gcTime: MINUTE,
    refetchOnMount,
  });

/**
 * Applies a saved change to the cached list. Loading all meals again may take long, so that is only done if the list is
 * incomplete or is being loaded.
 */
const updateCachedMeals = async (userId: string, change: (page: ListedMeal[], index: number) => ListedMeal[]) => {
  const queryKey = [MEALS, userId];
  const changed = queryClient.setQueryData<InfiniteData<ListedMeal[]>>(
    queryKey,
    (known) => known && { ...known, pages: known.pages.map(change) },
  );
  const isWhole = changed?.pages.at(-1)?.length === 0;
  if (!isWhole || queryClient.isFetching({ queryKey })) await queryClient.invalidateQueries({ queryKey });
};

export const createMeal = async (meal: NewMeal) => {
  const isMatch = ({ imageName, timestamp }: ListedMeal) =>
    meal.imageName ? imageName === meal.imageName : timestamp === meal.timestamp;
  // Lets `findMeal` skip the meals that are already on the phone.
  const last = queryClient.getQueryData<InfiniteData<ListedMeal[]>>([MEALS, meal.userId])?.pages.flat().at(-1);
  const find = () => findMeal(meal.userId, isMatch, '', last?.id);
  await calorieTrackerApiClient.post('/calorieTrackerMealDataHandler', meal, { about: meal.name, findResult: find });
  resetTotals(meal.userId);
  const created = await find().catch(reportError);
  if (!created) return queryClient.invalidateQueries({ queryKey: [MEALS] });
  await updateCachedMeals(meal.userId, (page, index) => [
    ...(index === 0 ? [created] : []),
    ...page.filter(({ id }) => id !== created.id),
  ]);
};

export const deleteMeal = async (userId: string, id: string) => {
  await calorieTrackerApiClient
    .delete('/calorieTrackerMealDataHandler', undefined, { queries: { id, userId } })
    .catch(ignoreNotFound);
  resetTotals(userId);
  await updateCachedMeals(userId, (page) => page.filter((meal) => meal.id !== id));
};

export const saveComments = (userId: string, id: string, comments: string) =>
  calorieTrackerApiClient.patch('/calorieTrackerMealDataHandler', { comments, userId }, { queries: { id } });

/** Loaded again each time the meal is opened. */
export const useMeal = (userId: string, mealId: string) =>
  useQuery({
    queryKey: ['calorie_tracker_meal', userId, mealId],
    queryFn: ({ signal }) =>
      calorieTrackerApiClient.get('/calorieTrackerMealDataHandler/meal', { queries: { userId, mealId }, signal }),
    gcTime: 0,
  });

/** The address of a stored picture. It is valid for at least ten minutes. */
export const useMealPicture = (imageName: string | undefined) =>
  useQuery({
    queryKey: ['calorie_tracker_image_meal', imageName],
    queryFn: ({ signal }) =>
      calorieTrackerApiClient.get('/getMealImageSignedUrl', { queries: { imageName: imageName ?? '' }, signal }),
    enabled: Boolean(imageName),
    staleTime: 10 * MINUTE,
    gcTime: 10 * MINUTE,
  });
