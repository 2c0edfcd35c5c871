import { parseIds } from '@/catalogue/filters/filtersQuery';

/** The chosen tags after a press: only the pressed one, or none if it was chosen before. */
export const toggleTag = (chosen: string | undefined, id: string) => (parseIds(chosen).includes(id) ? [] : [id]);
