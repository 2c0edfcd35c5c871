import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { SpiritualWellnessStackParams } from '@/base/routes/params';
import { ToolPage } from '@/mini-app-shared/ToolPage';
import { ZODIAC_SIGNS } from '../signs';
import { SignForecast } from './SignForecast';

type Props = NativeStackScreenProps<SpiritualWellnessStackParams, 'forecast_details'>;

export const ForecastDetailsScreen = ({ route }: Props) => {
  const sign = ZODIAC_SIGNS.find(({ key }) => key === route.params.sign);
  return (
    <ToolPage tool="spiritual_wellness" page="forecast_details">
      {sign && <SignForecast sign={sign} initialType={route.params.type} />}
    </ToolPage>
  );
};
