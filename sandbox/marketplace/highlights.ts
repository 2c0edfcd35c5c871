/*
 * Serves the campaign pages: a whole campaign with previews of its sections, the full package list
 * of one section, and a section's introduction. A section stores just package ids, which
 * `packagesOf` resolves against the catalogue for both the preview and the full list, so the two
 * agree on what belongs to a section. The preview tells the client through `view_all` and
 * `product_introduction` whether the other two requests have something to add.
 */
import type { HighlightSection } from '../world/catalogue/types';
import type { World } from '../world/world';
import { requireById } from './ApiError';
import { sitePage } from './cards/bannerCard';
import { compactCard } from './cards/packageCards';
import { packageListPage } from './cards/packageListPage';
import type { Handlers } from './handlers';

/**
 * The request names a section but not its campaign, so the sections of all campaigns are searched
 * together. Section ids therefore have to be unique across campaigns, not just within one.
 */
const requireSection = ({ catalogue }: World, id: number) => {
  const all = catalogue.highlights.flatMap(({ sections }) => sections);
  return requireById(all, id, 'Section');
};

/**
 * Filtering the catalogue gives its order, not the order of `packageIds`. An id listed twice
 * yields one package, and an id that the catalogue lacks is skipped without an error.
 */
const packagesOf = ({ catalogue }: World, { packageIds }: HighlightSection) =>
  catalogue.packages.filter(({ id }) => packageIds.includes(id));

export const highlightHandlers: Handlers = {
  getHighlights: ({ params, view, world }) => {
    const highlight = requireById(world.catalogue.highlights, params.id, 'Campaign');
    const { id, title, webPage, colors, promise, sellingPoints, sections } = highlight;
    // The position gives the meaning: light, regular, dark. The secondary palette has no light
    // shade of its own and repeats the regular one.
    const [light, regular, dark] = colors;
    return {
      data: {
        id: String(id),
        type: 'mobile_widget',
        attributes: {
          title: view.text(title),
          web_url: webPage && sitePage(view, webPage),
          template: {
            primary_light_color: light,
            primary_regular_color: regular,
            primary_dark_color: dark,
            secondary_light_color: regular,
            secondary_regular_color: regular,
            secondary_dark_color: dark,
            background_color: '#FFFFFF',
            subheader: view.text(highlight.subheader),
            header: view.text(title),
            description: view.text(highlight.description),
            price: highlight.price,
            price_label_top: highlight.price === null ? null : view.text({ en: 'From', th: 'เริ่มต้น', id: 'Mulai' }),
            price_label_bottom: null,
            brand_description: promise && view.text(promise),
            brand_selling_points: sellingPoints.length > 0 ? sellingPoints.map(view.text) : null,
            hero_image_url: view.picture(`hero/${id}`),
            introduction_image_url: highlight.hasIntroduction ? view.picture(`introduction/${id}`) : null,
          },
          gallery_images: {
            data: [1, 2, 3, 4].map((number) => ({
              id: `${id}-${number}`,
              type: 'gallery_image',
              attributes: { image_url: view.picture(`room/${id}-${number}`) },
            })),
          },
          sections: {
            data: sections.map((section) => {
              // Kept whole because `view_all` needs the full count while at most six cards are
              // sent. With 3 packages the flag is false; with 5 it is true although all five are
              // already in the preview; with 8 two are left for the full list.
              const packages = packagesOf(world, section);
              return {
                id: String(section.id),
                type: 'section',
                attributes: {
                  name: view.text(section.name),
                  description: section.description && view.text(section.description),
                  product_introduction: section.introduction !== null,
                  section_image_url: section.hasPicture ? view.picture(`section/${section.id}`) : null,
                  view_all: packages.length > 3,
                  packages: { data: packages.slice(0, 6).map((pkg) => compactCard(view, pkg)) },
                },
              };
            }),
          },
        },
      },
    };
  },
  getSectionPackages: ({ params, queries, view, world }) => {
    const section = requireSection(world, params.id);
    return packageListPage(view, packagesOf(world, section), queries, view.text(section.name));
  },
  getSectionFullInfo: ({ params, view, world }) => {
    // Without an introduction the answer is null, not an error. An unknown section is stopped
    // earlier, by `requireSection`.
    const { introduction } = requireSection(world, params.id);
    return introduction && { product_introduction: view.text(introduction) };
  },
};
