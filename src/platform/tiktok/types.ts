type ContentEvent = 'VIEW_CONTENT' | 'ADD_TO_CART' | 'CHECK_OUT' | 'PURCHASE';

export type TikTokContent = {
  CONTENT_ID: string | number;
  CONTENT_NAME?: string;
  BRAND?: string;
  PRICE?: number;
  CONTENT_CATEGORY?: string;
  QUANTITY: number;
};

type ContentParameters = {
  CURRENCY: string;
  VALUE: number;
  CONTENT_TYPE: string;
  DESCRIPTION?: string;
  CONTENTS: TikTokContent[];
};

export type TikTokBusiness = {
  /** Rejects when the service can't be reached. */
  start: (settings: { applicationId: string; tikTokAppId: string; secretKey: string }) => Promise<void>;
  identify: (externalId: string, userName: string, phoneNumber: string, email: string) => Promise<void>;
  logout: () => Promise<void>;
  trackEvent: (event: 'Search' | 'Registration' | 'Login', properties?: { query: string }) => Promise<void>;
  trackContentEvent: (event: ContentEvent, parameters: ContentParameters) => Promise<void>;
  trackCustomEvent: (name: string) => Promise<void>;
};
