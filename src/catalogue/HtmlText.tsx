import { later } from '@/elements/later';
import type { HtmlTextProps } from './html/HtmlContent';

/** Texts that the marketplace writes in HTML, drawn in the app's own type. The renderer arrives with the first one. */
export const HtmlText = later<HtmlTextProps>(() => import('./html/HtmlContent').then((module) => module.HtmlContent));
