import { z } from 'zod';
import { CompactProductsDataSchema } from '../catalogue/schemas';
import { recordOf } from '../recordOf';

const text = z.string().optional();

export const HighlightTemplateSchema = z.object({
  primary_light_color: text,
  primary_regular_color: text,
  primary_dark_color: text,
  secondary_light_color: text,
  secondary_regular_color: text,
  secondary_dark_color: text,
  background_color: text,
  subheader: text,
  header: text,
  description: text,
  price_label_top: text,
  price_label_bottom: text,
  /** If it is missing or 0, no price is shown. */
  price: z.number().optional(),
  brand_description: text,
  brand_selling_points: z.array(z.string()).optional(),
  hero_image_url: text,
  introduction_image_url: text,
});
export type HighlightTemplateSchema = z.infer<typeof HighlightTemplateSchema>;

export const HighlightSectionSchema = recordOf(
  z.object({
    name: text,
    description: text,
    /** The section has an introduction page. */
    product_introduction: z.boolean().optional(),
    section_image_url: text,
    /** The section has a page with all its products. */
    view_all: z.boolean().optional(),
    packages: z.object({ data: z.array(CompactProductsDataSchema).optional() }).optional(),
  }),
);
export type HighlightSectionSchema = z.infer<typeof HighlightSectionSchema>;

/** A campaign page: the web page of `web_url`, or without one the template, pictures and sections. */
export const HighlightsResponse = z.object({
  data: recordOf(
    z.object({
      template: HighlightTemplateSchema.optional(),
      quotes: z.array(z.object({ text: z.string() })).optional(),
      gallery_images: z
        .object({ data: z.array(recordOf(z.object({ image_url: z.string() })).optional()).optional() })
        .optional(),
      sections: z.object({ data: z.array(HighlightSectionSchema).optional() }).optional(),
      title: text,
      web_url: text,
    }),
  ),
});
export type HighlightsResponse = z.infer<typeof HighlightsResponse>;

/** A section's introduction as HTML. */
export const SectionFullInfoResponse = z.object({ product_introduction: text }).nullable();
