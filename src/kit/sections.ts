import type { ComponentType } from 'react';
import { ArticlesSection } from './sections/ArticlesSection';
import { BannersSection } from './sections/BannersSection';
import { BranchMapSection } from './sections/BranchMapSection';
import { BrandsSection } from './sections/BrandsSection';
import { ButtonsSection } from './sections/ButtonsSection';
import { CameraSection } from './sections/CameraSection';
import { CaptureSection } from './sections/CaptureSection';
import { ChartsSection } from './sections/ChartsSection';
import { ChoicesSection } from './sections/ChoicesSection';
import { ColorsSection } from './sections/ColorsSection';
import { CouponsSection } from './sections/CouponsSection';
import { EmptySection } from './sections/EmptySection';
import { EntriesSection } from './sections/EntriesSection';
import { FeedSection } from './sections/FeedSection';
import { FieldsSection } from './sections/FieldsSection';
import { FilesSection } from './sections/FilesSection';
import { FiltersSection } from './sections/FiltersSection';
import { FooterSection } from './sections/FooterSection';
import { GallerySection } from './sections/GallerySection';
import { HealthSection } from './sections/HealthSection';
import { HtmlSection } from './sections/HtmlSection';
import { IconsSection } from './sections/IconsSection';
import { ListingSection } from './sections/ListingSection';
import { MapSection } from './sections/MapSection';
import { ModalsSection } from './sections/ModalsSection';
import { OverlaysSection } from './sections/OverlaysSection';
import { PermissionsSection } from './sections/PermissionsSection';
import { PersonSection } from './sections/PersonSection';
import { PricesSection } from './sections/PricesSection';
import { ProductsSection } from './sections/ProductsSection';
import { ReviewsSection } from './sections/ReviewsSection';
import { ScaffoldSection } from './sections/ScaffoldSection';
import { SelectsSection } from './sections/SelectsSection';
import { SoundSection } from './sections/SoundSection';
import { TextSection } from './sections/TextSection';

/** The sections, by their name in the page's URL. One that `fills` the page scrolls by itself. */
export const sections: Record<string, { Section: ComponentType; fills?: boolean }> & {
  buttons: { Section: ComponentType; fills?: boolean };
} = {
  buttons: { Section: ButtonsSection },
  text: { Section: TextSection },
  icons: { Section: IconsSection },
  colors: { Section: ColorsSection },
  fields: { Section: FieldsSection },
  person: { Section: PersonSection },
  selects: { Section: SelectsSection },
  charts: { Section: ChartsSection },
  choices: { Section: ChoicesSection },
  modals: { Section: ModalsSection },
  overlays: { Section: OverlaysSection },
  scaffold: { Section: ScaffoldSection },
  empty: { Section: EmptySection, fills: true },
  prices: { Section: PricesSection },
  products: { Section: ProductsSection },
  brands: { Section: BrandsSection },
  banners: { Section: BannersSection },
  footer: { Section: FooterSection },
  entries: { Section: EntriesSection },
  feed: { Section: FeedSection, fills: true },
  filters: { Section: FiltersSection, fills: true },
  listing: { Section: ListingSection, fills: true },
  reviews: { Section: ReviewsSection, fills: true },
  coupons: { Section: CouponsSection },
  articles: { Section: ArticlesSection, fills: true },
  html: { Section: HtmlSection },
  gallery: { Section: GallerySection },
  map: { Section: MapSection, fills: true },
  'branch map': { Section: BranchMapSection, fills: true },
  camera: { Section: CameraSection, fills: true },
  permissions: { Section: PermissionsSection },
  capture: { Section: CaptureSection },
  sound: { Section: SoundSection },
  files: { Section: FilesSection },
  health: { Section: HealthSection, fills: true },
};
