import { isLocation, type QuizAnswers, ticksOf } from '../answers';

/** What the marketplace is asked after a quiz. Of the answers it knows four, by their keys. */
export const searchOf = (quizType: string, { budget, sso, location, addons }: QuizAnswers) => {
  const { lat, lng } = isLocation(location) ? location : {};
  return {
    queries: {
      quiz_type: quizType,
      budget: typeof budget === 'string' && budget !== '' ? budget : undefined,
      sso: typeof sso === 'boolean' ? sso : undefined,
      user_location: lat && lng ? `${lat},${lng}` : undefined,
    },
    /** A wish is a query of its own. */
    addonQueries: addons && Object.fromEntries(ticksOf(addons).map((wish) => [wish, true])),
  };
};
