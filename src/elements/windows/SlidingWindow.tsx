import { eachOpening } from '../visit/eachOpening';
import { Window } from './Window';

/** Slides up over the whole page, and ends above the keyboard. */
export const SlidingWindow = eachOpening(Window);
