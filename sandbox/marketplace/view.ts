import { languageOf } from '@/base/texts/languages';
import type { LocalText } from '../world/LocalText';
import { distanceBetween, type Position, parsePosition } from '../world/position';
import type { World } from '../world/world';

/** The user's position and language. Cards and prices are created for a view. */
export type View = {
  world: World;
  origin: string;
  text: (text: LocalText) => string;
  /** "12 Mar 2026", "12 มี.ค. 2026" */
  date: (date: Date) => string;
  /** Sorts places: the kilometres from the user, or from the city centre if the position isn't known. */
  distanceTo: (place: Position) => number;
  /** The distance in a response. It is "0.0" if the position isn't known, which the app doesn't show. */
  knownDistanceTo: (place: Position) => string;
  /** The URL of a generated picture, such as "package/200101". */
  picture: (name: string) => string;
};

const CENTRE = { latitude: 13.7563, longitude: 100.5018 };
/** Thai dates use Gregorian years, as in the app. The default would be the Buddhist calendar. */
const LOCALES = { en: 'en-GB', th: 'th-TH-u-ca-gregory', id: 'id-ID' };

/** Without `lang` in the request, the catalogue is in the country's language. */
export const createView = (world: World, { origin, searchParams }: URL): View => {
  const language = languageOf(searchParams.get('lang') ?? undefined, world.country);
  const position = parsePosition(searchParams.get('user_location'));
  return {
    world,
    origin,
    text: (text) => text[language],
    date: (date) => date.toLocaleDateString(LOCALES[language], { dateStyle: 'medium', timeZone: 'Asia/Bangkok' }),
    distanceTo: (place) => distanceBetween(position ?? CENTRE, place),
    knownDistanceTo: (place) => (position ? distanceBetween(position, place) : 0).toFixed(1),
    picture: (name) => `${origin}/pictures/${language}/${name}.svg`,
  };
};
