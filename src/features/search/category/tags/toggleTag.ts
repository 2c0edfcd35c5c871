import { parseIds } from '@/catalogue/filters/filtersQuery';

/** What a press on a tag makes of the choice: that tag alone, or none when it was chosen. */
export const toggleTag = (chosen: string | undefined, id: string) => (parseIds(chosen).includes(id) ? [] : [id]);
