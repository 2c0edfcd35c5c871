import { lazyPart } from '@/elements/lazyPart';
import type { HtmlTextProps } from './html/HtmlContent';

/** Texts that the marketplace writes in HTML, drawn in the app's own type. The renderer arrives with the first one. */
export const HtmlText = lazyPart<HtmlTextProps>(() =>
  import('./html/HtmlContent').then((module) => module.HtmlContent),
);
