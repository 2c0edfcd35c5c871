import { idsOf } from '@/catalogue/filters/filtersQuery';

/** What a press on a tag makes of the choice: that tag alone, or none when it was chosen. */
export const pressedTag = (chosen: string | undefined, id: string) => (idsOf(chosen).includes(id) ? [] : [id]);
