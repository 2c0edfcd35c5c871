import type { ComponentType } from 'react';
import { ButtonsSection } from './sections/ButtonsSection';
import { ChoicesSection } from './sections/ChoicesSection';
import { ColorsSection } from './sections/ColorsSection';
import { EmptySection } from './sections/EmptySection';
import { FieldsSection } from './sections/FieldsSection';
import { GallerySection } from './sections/GallerySection';
import { IconsSection } from './sections/IconsSection';
import { ModalsSection } from './sections/ModalsSection';
import { OverlaysSection } from './sections/OverlaysSection';
import { PermissionsSection } from './sections/PermissionsSection';
import { ProductsSection } from './sections/ProductsSection';
import { ScaffoldSection } from './sections/ScaffoldSection';
import { SelectsSection } from './sections/SelectsSection';
import { TextSection } from './sections/TextSection';

/** By the name in the page's address. A section that `fills` the page scrolls by itself. */
export const sections: Record<string, { Section: ComponentType; fills?: boolean }> & {
  buttons: { Section: ComponentType; fills?: boolean };
} = {
  buttons: { Section: ButtonsSection },
  text: { Section: TextSection },
  icons: { Section: IconsSection },
  colors: { Section: ColorsSection },
  fields: { Section: FieldsSection },
  selects: { Section: SelectsSection },
  choices: { Section: ChoicesSection },
  modals: { Section: ModalsSection },
  overlays: { Section: OverlaysSection },
  scaffold: { Section: ScaffoldSection },
  empty: { Section: EmptySection, fills: true },
  products: { Section: ProductsSection },
  gallery: { Section: GallerySection },
  permissions: { Section: PermissionsSection },
};
