/** The service's own names for the usual events of a shop. */
type StandardEvent =
  'ViewedContent' | 'AddedToCart' | 'InitiatedCheckout' | 'Purchased' | 'Searched' | 'CompletedRegistration';

type StandardParameter =
  | 'ContentID'
  | 'ContentType'
  | 'Currency'
  | 'Description'
  | 'NumItems'
  | 'RegistrationMethod'
  | 'SearchString'
  | 'Success';

export type StandardParameters = Partial<Record<StandardParameter, string | number>>;

type ProductItem = {
  id: string;
  description: string;
  imageLink: string;
  link: string;
  title: string;
  price: number;
  currency: string;
  brand: string;
};

export type FacebookEvents = {
  start: () => void;
  logStandardEvent: (event: StandardEvent, parameters: StandardParameters, valueToSum?: number) => void;
  logEvent: (name: string, parameters?: Record<string, string | number>) => void;
  /** Tells the product catalogue of a new item that is in stock. */
  logProductItem: (item: ProductItem) => void;
  setUserId: (id: string | null) => void;
};
