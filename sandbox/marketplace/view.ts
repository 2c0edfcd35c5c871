import { languageOf } from '@/base/texts/languages';
import type { LocalText } from '../world/LocalText';
import { distanceBetween, type Position, parsePosition } from '../world/position';
import type { World } from '../world/world';

/** From where and in which language somebody looks at the catalogue: cards and prices are made for a view. */
export type View = {
  world: World;
  origin: string;
  text: (text: LocalText) => string;
  /** "12 Mar 2026", "12 มี.ค. 2026" */
  date: (date: Date) => string;
  /** Puts places in order: kilometres from the person, or from the middle of the city while nobody knows the position. */
  distanceTo: (place: Position) => number;
  /** What pages and most cards are told: "0.0", which they don't show, while nobody knows the position. */
  knownDistanceTo: (place: Position) => string;
  /** The address of a drawn picture: "package/200101". */
  picture: (name: string) => string;
};

const CENTRE = { latitude: 13.7563, longitude: 100.5018 };
/** Thai dates count their years as the app's own do, or an order would carry two calendars. */
const LOCALES = { en: 'en-GB', th: 'th-TH-u-ca-gregory', id: 'id-ID' };

/** The catalogue speaks the country's language where the request names none. */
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
