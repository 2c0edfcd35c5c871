import { createContext, type ReactNode, useContext } from 'react';
import type { RedirectSchema } from '@/api/catalogue/schemas';
import { canGoBack, goBack } from '@/base/routes/navigation';
import { openPackage } from './redirects';
import { trackProductPress } from './trackProductPress';

type List = {
  /** As reports know it. The lists of one name are told apart by their ids. */
  name?: string;
  id?: string;
  /** It was opened only to choose from: it closes before its choice opens. */
  isLeaving?: boolean;
};

const ListingContext = createContext<List>({});

/** Around the cards of one list. */
export const Listing = ({ name, id, isLeaving, children }: List & { children: ReactNode }) => (
  <ListingContext value={{ name, id, isLeaving }}>{children}</ListingContext>
);

type Product = Parameters<typeof trackProductPress>[1] & { redirect?: RedirectSchema };

/** What a card has to do when it is pressed, for the list in which it stands. */
export const useListing = () => {
  const list = useContext(ListingContext);
  const leave = () => {
    if (list.isLeaving && canGoBack()) goBack();
  };
  return {
    /** Before another page opens. */
    leave,
    choosePackage: (id: number | string, product: Product, openPage = openPackage) => {
      trackProductPress(Number(id), product, list);
      leave();
      openPage({ id: Number(id), redirect: product.redirect });
    },
  };
};
