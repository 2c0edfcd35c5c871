import { createContext, type ReactNode, use } from 'react';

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

/** The list in which a card stands. */
export const useListing = () => use(ListHere);
