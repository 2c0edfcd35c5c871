import { lazyPart } from '@/elements/lazyPart';
import type { HtmlTextProps } from './html/HtmlContent';

/** Draws the marketplace's HTML texts. The HTML renderer is loaded with the first one. */
export const HtmlText = lazyPart<HtmlTextProps>(() =>
  import('./html/HtmlContent').then((module) => module.HtmlContent),
);
