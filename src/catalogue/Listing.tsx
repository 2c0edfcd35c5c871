import { createContext, type ReactNode, useContext } from 'react';
import type { RedirectSchema } from '@/api/catalogue/schemas';
import { canGoBack, goBack } from '@/base/routes/navigation';
import { openPackage } from './redirects';
import { trackProductPress } from './trackProductPress';

type List = {
  /** For analytics events. Several lists may share a name: the `id` tells them apart. */
  name?: string;
  id?: string;
  /** The page only offers a choice: it closes before the chosen item opens. */
  closesOnChoice?: boolean;
};

const ListingContext = createContext<List>({});

/** Tells the cards inside which list they belong to. */
export const Listing = ({ name, id, closesOnChoice, children }: List & { children: ReactNode }) => (
  <ListingContext value={{ name, id, closesOnChoice }}>{children}</ListingContext>
);

type Product = Parameters<typeof trackProductPress>[1] & { redirect?: RedirectSchema };

/** The actions of a pressed card, which depend on its list. */
export const useListing = () => {
  const list = useContext(ListingContext);
  const leave = () => {
    if (list.closesOnChoice && canGoBack()) goBack();
  };
  return {
    /** Call this before opening another page: it closes a page that only offers a choice. */
    leave,
    choosePackage: (id: number | string, product: Product, openPage = openPackage) => {
      trackProductPress(Number(id), product, list);
      leave();
      openPage({ id: Number(id), redirect: product.redirect });
    },
  };
};
