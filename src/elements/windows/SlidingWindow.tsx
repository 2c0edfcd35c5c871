import { withWindowVisit } from '../visit/withWindowVisit';
import { Window } from './Window';

/** Slides up over the whole page, and ends above the keyboard. */
export const SlidingWindow = withWindowVisit(Window);
