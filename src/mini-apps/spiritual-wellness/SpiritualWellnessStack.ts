import type { SpiritualWellnessStackParams } from '@/base/routes/params';
import { createFeatureStack } from '@/elements/navigatorDefaults';
import { ForecastDetailsScreen } from './forecast/ForecastDetailsScreen';
import { SpiritualWellnessHomeScreen } from './home/SpiritualWellnessHomeScreen';
import { PersonalReadingReportScreen } from './personal/PersonalReadingReportScreen';
import { PersonalReadingScreen } from './personal/PersonalReadingScreen';
import { TarotReadingScreen } from './tarot/TarotReadingScreen';
import { TarotScreen } from './tarot/TarotScreen';

export default createFeatureStack<SpiritualWellnessStackParams>({
  home: SpiritualWellnessHomeScreen,
  forecast_details: ForecastDetailsScreen,
  tarot: TarotScreen,
  tarot_reading: TarotReadingScreen,
  personal_reading: PersonalReadingScreen,
  personal_reading_report: PersonalReadingReportScreen,
});
