import { z } from 'zod';
import {
  BannerAttributes,
  BannerSchema,
  CompactProductsDataSchema,
  Distance,
  RedirectSchema,
} from '../catalogue/schemas';
import { recordOf } from '../recordOf';
import { SearchSuggestionDiscoveries } from '../search/schemas';
import { ProfileRecommendationsSchema } from './feedSchemas';
import { SplashScreenResponseSchema } from './splashSchemas';

const text = z.string().optional();
/** Any list of the home may be missing. */
const listOf = <Item extends z.ZodType>(item: Item) => z.object({ data: z.array(item).optional() }).optional();

const packages = listOf(CompactProductsDataSchema);

export const HomeShoppingPageSchema = recordOf(
  z.object({
    title: text,
    /** "pharmacy_chat" opens the pharmacy chat, "prescription" nothing, any other the category page. */
    url: z.string(),
    icon: z.url(),
  }),
);
export type HomeShoppingPageSchema = z.infer<typeof HomeShoppingPageSchema>;

export const HomeDiscountBranchSchema = recordOf(
  z.object({
    distance: Distance.optional(),
    /** "value" takes a fixed amount off, everything else a percentage. */
    discount_type: z.string(),
    discount: z.number().optional(),
    brand_logo: z.url(),
    brand_name: z.string(),
  }),
);
export type HomeDiscountBranchSchema = z.infer<typeof HomeDiscountBranchSchema>;

export const HomeOfflineDiscountSchema = recordOf(
  z.object({
    color: text,
    name: text,
    tag_image: text,
    branch: listOf(HomeDiscountBranchSchema),
  }),
);
export type HomeOfflineDiscountSchema = z.infer<typeof HomeOfflineDiscountSchema>;

export const HomeCategoryTagSchema = recordOf(
  z.object({
    name: z.string(),
    tag_image: z.string().optional(),
    redirect: RedirectSchema,
    /** "blue", "green" or "red"; anything else is a fourth look. */
    color: z.string().optional(),
    packages,
  }),
);
export type HomeCategoryTagSchema = z.infer<typeof HomeCategoryTagSchema>;

export const HomeDiscountCampaignSchema = recordOf(
  z.object({
    name: z.string(),
    /** The deal ends at this time. */
    end_date: z.string().optional(),
    packages,
  }),
);
export type HomeDiscountCampaignSchema = z.infer<typeof HomeDiscountCampaignSchema>;

export const HomeTakeoverSlideSchema = recordOf(
  z.object({
    button_link: text,
    button_text: text,
    target_id: z.number().optional(),
    target_type: text,
    banner: BannerAttributes.optional(),
  }),
);
export type HomeTakeoverSlideSchema = z.infer<typeof HomeTakeoverSlideSchema>;

export const HomeTakeoverSchema = recordOf(
  z.object({
    name: text,
    chat_button_text: text,
    chat_button_link: text,
    background_image: text,
    slides: listOf(HomeTakeoverSlideSchema),
  }),
);
export type HomeTakeoverSchema = z.infer<typeof HomeTakeoverSchema>;

export const HomeBrandSchema = recordOf(z.object({ name: z.string(), image: z.string(), redirect: RedirectSchema }));
export type HomeBrandSchema = z.infer<typeof HomeBrandSchema>;

/** The content of the home above its feed, in the order in which it is shown. */
export const AppHomeScreenSchema = z.object({
  greeting_message: text,
  shopping_pages: listOf(HomeShoppingPageSchema),
  search_suggestions: z.object({ search_discovery: SearchSuggestionDiscoveries.optional() }).optional(),
  offline_discount: z.object({ data: HomeOfflineDiscountSchema.optional() }).optional(),
  category_tags: listOf(HomeCategoryTagSchema),
  banners: listOf(BannerSchema),
  discount_campaign: z.object({ data: HomeDiscountCampaignSchema.optional() }).optional(),
  mobile_widgets_banners: z
    .object({
      health: listOf(BannerSchema),
      beauty: listOf(BannerSchema),
      dental: listOf(BannerSchema),
    })
    .optional(),
  takeover_section: z.object({ data: HomeTakeoverSchema.optional() }).optional(),
  brands: listOf(HomeBrandSchema),
  splash_screens: SplashScreenResponseSchema.optional(),
});
export type AppHomeScreenSchema = z.infer<typeof AppHomeScreenSchema>;

/** A page of the home's feed. The home reads its layout from the first one. */
export const HomeResponse = z.object({
  data: ProfileRecommendationsSchema,
  meta: z
    .object({
      next_page: z.number().optional(),
      app_home_screen: z.object({ data: z.object({ attributes: AppHomeScreenSchema }).optional() }).optional(),
    })
    .optional(),
});

/** `id` is the highlight that the section opens. */
export const DiscoverWidgetSchema = recordOf(z.object({ title: z.string(), packages, image: z.string().optional() }));
export type DiscoverWidgetSchema = z.infer<typeof DiscoverWidgetSchema>;

/** The deals tab. */
export const DiscoverResponse = z.object({
  data: recordOf(
    z.object({
      mobile_widgets: listOf(DiscoverWidgetSchema),
      background_image: z.string().optional(),
      background_color: z.string().optional(),
    }),
  ),
});
