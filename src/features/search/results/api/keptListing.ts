import { askTwice } from '@/api/askTwice';
import { keptFor } from '@/api/keepPrevious';

const FRESH = 60_000;

/** Results stay while others are on their way, and are there at once for whoever comes back within a minute. */
export const keptListing = { ...askTwice, ...keptFor(FRESH) };
