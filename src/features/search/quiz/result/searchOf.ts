import { isLocation, type QuizAnswers, ticksOf } from '../answers';

/** Turns the answers into a search. The marketplace understands only these four. */
export const searchOf = (quizType: string, { budget, sso, location, addons }: QuizAnswers) => {
  const { lat, lng } = isLocation(location) ? location : {};
  return {
    queries: {
      quiz_type: quizType,
      budget: typeof budget === 'string' && budget !== '' ? budget : undefined,
      sso: typeof sso === 'boolean' ? sso : undefined,
      user_location: lat && lng ? `${lat},${lng}` : undefined,
    },
    /** Each add-on is a query parameter of its own. */
    addonQueries: addons && Object.fromEntries(ticksOf(addons).map((name) => [name, true])),
  };
};
