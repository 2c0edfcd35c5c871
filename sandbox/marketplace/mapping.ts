/*
 * Turns links to the shop's website into the app's page types and record ids. targetOf splits a
 * link's path into a kind and a name, and PAGES picks the lookup in the catalogue for that kind.
 * getMapping answers link by link, in the order of the request, and a link that leads nowhere
 * becomes not_found without failing the others.
 */
import type { World } from '../world/world';
import type { Handlers } from './handlers';

type Target = { type: string; id: number | undefined };

const bySlug = (records: { id: number; slug: string }[], slug: string) =>
  records.find((record) => record.slug === slug)?.id;
/**
 * The id comes from a path as text: "12" finds record 12, while "abc" becomes NaN, which equals no
 * id.
 */
const byId = (records: { id: number }[], id: string) => records.find((record) => record.id === Number(id))?.id;

/** The page of the app for each kind of URL on the shop's website. */
const PAGES: Record<string, (world: World, name: string) => Target> = {
  packages: ({ catalogue }, id) => ({ type: 'package', id: byId(catalogue.packages, id) }),
  clinics: ({ catalogue }, slug) => ({ type: 'brand', id: bySlug(catalogue.brands, slug) }),
  branches: ({ catalogue }, id) => ({ type: 'branch', id: byId(catalogue.branches, id) }),
  shop: ({ catalogue }, slug) => ({ type: 'shopping_page', id: bySlug(catalogue.shoppingPages, slug) }),
  categories: ({ catalogue }, slug) => ({ type: 'category', id: bySlug(catalogue.shoppingPages, slug) }),
  tags: ({ catalogue }, id) => ({ type: 'category_tag', id: byId(catalogue.categoryTags, id) }),
  campaigns: ({ catalogue }, id) => ({ type: 'highlight', id: byId(catalogue.highlights, id) }),
};

const targetOf = (world: World, address: string): Target | undefined => {
  if (!URL.canParse(address)) return undefined;
  // The path starts with a slash, so slice drops the empty first part: /packages/12/photos gives
  // kind "packages" and name "12".
  const [kind = '', name = ''] = new URL(address).pathname.split('/').slice(1);
  // hasOwn keeps inherited names such as "constructor" from being taken for a kind.
  return Object.hasOwn(PAGES, kind) ? PAGES[kind]?.(world, name) : undefined;
};

/** Each URL is returned without its query. */
export const mappingHandlers: Handlers = {
  getMapping: ({ body, world }) =>
    body.map(({ url: link }) => {
      const { id, type } = targetOf(world, link) ?? {};
      const [url = ''] = link.split('?');
      return id === undefined ? { id: 'not_found', url } : { id: String(id), type, url };
    }),
};
