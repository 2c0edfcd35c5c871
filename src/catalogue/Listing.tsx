import { createContext, type ReactNode, useContext } from 'react';
import type { RedirectSchema } from '@/api/catalogue/schemas';
import { canGoBack, goBack } from '@/base/routes/moves';
import { logProductPress } from './logProductPress';
import { openPackage } from './redirects';

type List = {
  /** As reports know it. The lists of one name are told apart by their ids. */
  name?: string;
  id?: string;
  /** It was opened only to choose from: it closes before its choice opens. */
  isLeaving?: boolean;
};

const ListHere = createContext<List>({});

/** Around the cards of one list. */
export const Listing = ({ name, id, isLeaving, children }: List & { children: ReactNode }) => (
  <ListHere value={{ name, id, isLeaving }}>{children}</ListHere>
);

type Product = Parameters<typeof logProductPress>[1] & { redirect?: RedirectSchema };

/** What a card has to do when it is pressed, for the list in which it stands. */
export const useListing = () => {
  const list = useContext(ListHere);
  const leave = () => {
    if (list.isLeaving && canGoBack()) goBack();
  };
  return {
    /** Before another page opens. */
    leave,
    choosePackage: (id: number | string, product: Product, openPage = openPackage) => {
      logProductPress(Number(id), product, list);
      leave();
      openPage({ id: Number(id), redirect: product.redirect });
    },
  };
};
