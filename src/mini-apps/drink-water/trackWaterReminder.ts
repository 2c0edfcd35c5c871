import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import type { EventProperties } from '@/base/analytics/withLinkTags';

const event =
  <Properties extends EventProperties | undefined = undefined>(name: string) =>
  (...[properties]: undefined extends Properties ? [] : [properties: Properties]) =>
    captureAnalyticsEvent(`water_reminder_${name}`, properties);

type Cup = { cupId?: string; cupName?: string; cupMlAmount: number };

type Saved = {
  gender: string;
  weight: number;
  activityLevel: string;
  workEnvironment: string;
  pushNotifications: 'on' | 'off';
};

/** The tool's analytics events. */
export const trackWaterReminder = {
  homescreenView: event('homescreen_view'),
  homescreenMainCardClick: event('homescreen_main_card_click'),
  homescreenFabMenuClick: event('homescreen_fab_menu_click'),
  homescreenSettingsIconClick: event('homescreen_settings_icon_click'),
  settingsView: event('settings_view'),
  settingsSaveDailyWaterIntakeSettingsButtonClick: event<Saved>(
    'settings_save_daily_water_intake_settings_button_click',
  ),
  logWaterIntakeView: event('log_water_intake_view'),
  logWaterIntakeQuickAddCardClick: event<Cup>('log_water_intake_quick_add_card_click'),
  logWaterIntakeQuickAddAddCup: event('log_water_intake_quick_add_add_cup'),
  logWaterIntakeQuickAddAddCupSaveCupButtonClick: event<Cup>(
    'log_water_intake_quick_add_add_cup_save_cup_button_click',
  ),
  logWaterIntakeQuickAddDeleteCupLongPress: event<Cup>('log_water_intake_quick_add_delete_cup_long_press'),
  logWaterIntakeQuickAddDeleteCupConfirmDelete: event<Cup>('log_water_intake_quick_add_delete_cup_confirm_delete'),
  logWaterIntakePopularSizesCardClick: event<{ popularCupSizeMl: number }>('log_water_intake_popular_sizes_card_click'),
  logWaterIntakeCustomAmountLogWaterIntakeButtonClick: event<{ customCupSizeMl: number }>(
    'log_water_intake_custom_amount_log_water_intake_button_click',
  ),
  logWaterIntakeAddTodaysIntakeAddButtonClick: event<Cup>('log_water_intake_add_todays_intake_add_button_click'),
};
