import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import type { EventProperties } from '@/base/analytics/withLinkTags';
import type { ForecastType } from './api/spiritualWellnessApiClient';

const tell = (event: string, properties?: EventProperties) =>
  captureAnalyticsEvent(`spiritual_wellness_${event}`, properties);

type Forecast = { forecastType: ForecastType };
type SignForecast = Forecast & { zodiacSign: string };
type Tab = { tabBarItem: ForecastType | 'tarot' };
type Tarot = { tarotType?: string };
type Link = { shareLinkWebUrl: string };

const aboutForecast = ({ forecastType, zodiacSign }: Forecast & { zodiacSign?: string }) => ({
  forecast_type: forecastType,
  zodiac_sign: zodiacSign,
});

/** Everything that the tool counts. */
export const trackSpiritualWellness = {
  homeScreenView: (about: Forecast) => tell('homescreen_view', aboutForecast(about)),
  homeScreenTabBarClick: ({ tabBarItem }: Tab) => tell('homescreen_tab_bar_click', { tab_bar_item: tabBarItem }),
  homeScreenZodiacSignClick: (about: SignForecast) => tell('homescreen_zodiac_sign_click', aboutForecast(about)),
  homeScreenGetFreePersonalReadingButtonClick: (about: Forecast) =>
    tell('homescreen_get_free_personal_reading_button_click', aboutForecast(about)),

  forecastDetailsView: (about: SignForecast) => tell('forecast_details_view', aboutForecast(about)),
  forecastDetailsTabBarClick: ({ tabBarItem, zodiacSign }: Tab & { zodiacSign: string }) =>
    tell('forecast_details_tab_bar_click', { tab_bar_item: tabBarItem, zodiac_sign: zodiacSign }),
  forecastDetailsGetFreePersonalReadingButtonClick: (about: SignForecast) =>
    tell('forecast_details_get_free_personal_reading_button_click', aboutForecast(about)),
  forecastDetailsShareButtonClick: (about: SignForecast) =>
    tell('forecast_details_share_button_click', aboutForecast(about)),

  personalReadingAstrologyView: () => tell('personal_reading_astrology_view'),
  personalReadingAstrologyGenerateReadingButtonClick: (birth: {
    gender: string;
    dateOfBirth: string;
    timeOfBirth?: string;
    birthCity: string;
    birthCountry: string;
  }) =>
    tell('personal_reading_astrology_generate_reading_button_click', {
      gender: birth.gender,
      date_of_birth: birth.dateOfBirth,
      time_of_birth: birth.timeOfBirth,
      birth_city: birth.birthCity,
      birth_country: birth.birthCountry,
    }),
  personalReadingAstrologyReportGeneratedView: () => tell('personal_reading_astrology_report_generated_view'),
  personalReadingAstrologyReportGeneratedShareReadingButtonClick: () =>
    tell('personal_reading_astrology_report_generated_share_reading_button_click'),
  personalReadingAstrologyReportGeneratedShareReadingIconClick: () =>
    tell('personal_reading_astrology_report_generated_share_reading_icon_click'),
  personalReadingAstrologyReportGeneratedGeneratingShareLink: () =>
    tell('personal_reading_astrology_report_generated_generating_share_link'),
  personalReadingAstrologyReportGeneratedGeneratingShareLinkGenerated: ({ shareLinkWebUrl }: Link) =>
    tell('personal_reading_astrology_report_generated_generating_share_link_generated', {
      share_link_web_url: shareLinkWebUrl,
    }),

  personalReadingTarotView: () => tell('personal_reading_tarot_view'),
  personalReadingTarotMenuCardClick: ({ tarotType }: Tarot) =>
    tell('personal_reading_tarot_menu_card_click', { tarot_type: tarotType }),
  personalReadingTarotReportGeneratedView: ({ tarotType }: Tarot) =>
    tell('personal_reading_tarot_report_generated_view', { tarot_type: tarotType }),
  personalReadingTarotReportGeneratedShareReadingButtonClick: () =>
    tell('personal_reading_tarot_report_generated_share_reading_button_click'),
  personalReadingTarotReportGeneratedShareReadingIconClick: () =>
    tell('personal_reading_tarot_report_generated_share_reading_icon_click'),
  personalReadingTarotReportGeneratedGeneratingShareLink: () =>
    tell('personal_reading_tarot_report_generated_generating_share_link'),
  personalReadingTarotReportGeneratedGeneratingShareLinkGenerated: ({ shareLinkWebUrl, tarotType }: Link & Tarot) =>
    tell('personal_reading_tarot_report_generated_generating_share_link_generated', {
      share_link_web_url: shareLinkWebUrl,
      tarot_type: tarotType,
    }),
  personalReadingTarotReportGeneratedTarotDetailsModalView: (card: {
    tarotType?: string;
    tarotCard: string;
    tarotDirection: string;
  }) =>
    tell('personal_reading_tarot_report_generated_tarot_details_modal_view', {
      tarot_type: card.tarotType,
      tarot_card: card.tarotCard,
      tarot_direction: card.tarotDirection,
    }),
};
