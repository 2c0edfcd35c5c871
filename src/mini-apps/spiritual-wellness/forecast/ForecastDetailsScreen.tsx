import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet } from 'react-native';
import type { SpiritualWellnessStackParams } from '@/base/routes/params';
import { LinearGradient } from '@/elements/LinearGradient';
import { Loader } from '@/elements/Loader';
import { ToolPage } from '@/health/ToolPage';
import { ZODIAC_SIGNS } from '../signs';
import { SignForecast } from './SignForecast';

type Props = NativeStackScreenProps<SpiritualWellnessStackParams, 'forecast_details'>;

export const ForecastDetailsScreen = ({ route }: Props) => {
  const { sign: key, type } = route.params;
  const sign = ZODIAC_SIGNS.find((one) => one.key === key);
  return (
    <ToolPage tool="spiritual_wellness" page="forecast_details">
      {sign ? (
        <SignForecast sign={sign} initialType={type} />
      ) : (
        <LinearGradient colors={['#338BFF', '#33BEFF']} style={styles.unknown}>
          <Loader size="large" color="#fff" />
        </LinearGradient>
      )}
    </ToolPage>
  );
};

const styles = StyleSheet.create({ unknown: { flex: 1, justifyContent: 'center' } });
