import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SpiritualWellnessStackParams } from '@/base/routes/params';
import { useI18n } from '@/base/texts/useI18n';
import { formatDay } from '@/base/time/days';
import { useToday } from '@/base/time/useToday';
import { ScrollView } from '@/elements/ScrollView';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { ToolHeader } from '@/mini-app-shared/ToolHeader';
import { ToolPage } from '@/mini-app-shared/ToolPage';
import { userRecord } from '@/mini-app-shared/userRecord';
import { fastRecord } from '@/platform/storage/fastRecord';
import type { ForecastType } from '../api/spiritualWellnessApiClient';
import { formatMonth } from '../dates';
import { hasForecasts, refetchForecasts } from '../forecast/forecasts';
import { getPictureUrl } from '../pictures';
import { SpiritualWellnessFooterButton } from '../SpiritualWellnessFooterButton';
import { type SignKey, ZODIAC_SIGNS } from '../signs';
import { trackSpiritualWellness } from '../trackSpiritualWellness';
import { SignCard } from './SignCard';
import { ViewBar } from './ViewBar';

const keptView = fastRecord<string>('spiritual_wellness_current_view', 'daily');
const keptSign = userRecord('spiritual_wellness_selected_sign', '');

const ZodiacHome = ({ userId }: { userId: string }) => {
  const { i18n, t } = useI18n('spiritual_wellness');
  const navigation = useNavigation<NativeStackNavigationProp<SpiritualWellnessStackParams>>();
  const today = useToday();
  const [currentView, setCurrentView] = useState<ForecastType>(() =>
    keptView.read() === 'monthly' ? 'monthly' : 'daily',
  );

  useEffect(() => {
    // The reports expect "daily" here, even if the monthly forecasts are shown.
    trackSpiritualWellness('homescreen_view', { forecast_type: 'daily' });
  }, []);
  useEffect(() => refetchForecasts('daily'), [today]);
  useEffect(() => {
    if (!hasForecasts(currentView)) refetchForecasts(currentView);
  }, [currentView]);

  const pressView = (view: ForecastType) => {
    trackSpiritualWellness('homescreen_tab_bar_click', { tab_bar_item: view });
    keptView.write(view);
    setCurrentView(view);
  };
  const pressTarot = () => {
    trackSpiritualWellness('homescreen_tab_bar_click', { tab_bar_item: 'tarot' });
    navigation.navigate('tarot');
  };
  const pressSign = (sign: SignKey) => {
    trackSpiritualWellness('homescreen_zodiac_sign_click', { forecast_type: currentView, zodiac_sign: sign });
    keptSign.write(userId, sign);
    navigation.navigate('forecast_details', { sign, type: currentView });
  };
  const pressReading = () => {
    trackSpiritualWellness('homescreen_get_free_personal_reading_button_click', { forecast_type: currentView });
    navigation.navigate('personal_reading');
  };

  const date = currentView === 'daily' ? formatDay(today, i18n.locale) : formatMonth(today, i18n.locale);
  return (
    <View style={styles.page}>
      <ToolHeader title={t('title')} picture={getPictureUrl('tavoro-logo.png')} />
      <ViewBar view={currentView} onPressView={pressView} onPressTarot={pressTarot} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Text text={date} size="lg" weight="semibold" textAlign="center" />
        <View style={styles.signs}>
          {ZODIAC_SIGNS.map(({ key }) => (
            <SignCard key={key} sign={key} onPress={pressSign} />
          ))}
        </View>
      </ScrollView>
      <SpiritualWellnessFooterButton text={t('home.get_free_reading')} onPress={pressReading} />
    </View>
  );
};

export const SpiritualWellnessHomeScreen = () => (
  <ToolPage tool="spiritual_wellness">{(userId) => <ZodiacHome userId={userId} />}</ToolPage>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.fillPrimary },
  content: { gap: 14, paddingTop: 6, paddingHorizontal: 16, paddingBottom: 24 },
  signs: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 12 },
});
