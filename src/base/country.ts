import { buildConfig } from '@/platform/buildConfig/buildConfig';

type Country = {
  /** `false`: the app has only the health tools and the chat. */
  hasShop: boolean;
  currency: string;
  /** "Rp1.000" or "1,000 THB". */
  isCurrencyFirst: boolean;
  /** Digits after the decimal point, at most. */
  decimals: number;
  messenger: 'LINE' | 'WhatsApp';
  /** Used for maps and air quality until the user's position is known. */
  city: { name: 'aqi.bangkok' | 'aqi.jakarta'; latitude: number; longitude: number };
  /** Emergency numbers. */
  ambulance: string;
  mentalHealthLine?: string;
  /** The options in the health tools' forms. */
  genders: readonly ('male' | 'female' | 'other')[];
  /** Placeholder of phone number fields. */
  mobileExample: string;
  linkScheme: string;
  androidAppId: string;
};

/** The differences between the countries, apart from the build's settings. */
export const countries = {
  th: {
    hasShop: true,
    currency: 'THB',
    isCurrencyFirst: false,
    decimals: 2,
    messenger: 'LINE',
    city: { name: 'aqi.bangkok', latitude: 13.7563, longitude: 100.5018 },
    ambulance: '1669',
    mentalHealthLine: '1323',
    genders: ['male', 'female', 'other'],
    mobileExample: '0812345678',
    linkScheme: 'korvelle://',
    androidAppId: 'com.korvelle.tavoro',
  },
  id: {
    hasShop: false,
    currency: 'Rp',
    isCurrencyFirst: true,
    decimals: 3,
    messenger: 'WhatsApp',
    city: { name: 'aqi.jakarta', latitude: -6.2088, longitude: 106.8456 },
    ambulance: '119',
    genders: ['male', 'female'],
    mobileExample: '081234567890',
    linkScheme: 'tavoro-id://',
    androidAppId: 'com.korvelle.tavoro.id',
  },
} satisfies Record<string, Country>;

type CountryCode = keyof typeof countries;

const { ENV = '' } = buildConfig;

export const COUNTRY = (Object.hasOwn(countries, ENV) ? ENV : 'th') as CountryCode;

export const country: Country = countries[COUNTRY];
