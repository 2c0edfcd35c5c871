import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SpiritualWellnessStackParams } from '@/base/routes/params';
import { useI18n } from '@/base/texts/useI18n';
import { formatDay } from '@/base/time/days';
import { useToday } from '@/base/time/useToday';
import { CircleIcon } from '@/elements/CircleIcon';
import { IconButton } from '@/elements/IconButton';
import { Loader } from '@/elements/Loader';
import { SegmentedControl } from '@/elements/progress/SegmentedControl';
import { ScrollView } from '@/elements/ScrollView';
import { softShadow } from '@/elements/softShadow';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { shareText } from '@/platform/share/share';
import type { ForecastType } from '../api/spiritualWellnessApiClient';
import { formatMonth } from '../dates';
import { SpiritualWellnessFooterButton } from '../SpiritualWellnessFooterButton';
import { formatSign, type ZodiacSign } from '../signs';
import { trackSpiritualWellness } from '../trackSpiritualWellness';
import { ForecastHeader } from './ForecastHeader';
import { useSignForecast } from './forecasts';
import { formatSharedForecast, paragraphsOf } from './forecastText';

type Props = { sign: ZodiacSign; initialType: ForecastType };

/** The daily and monthly forecast for one sign. */
export const SignForecast = ({ sign, initialType }: Props) => {
  const { i18n, t } = useI18n('spiritual_wellness');
  const navigation = useNavigation<NativeStackNavigationProp<SpiritualWellnessStackParams>>();
  const today = useToday();
  const [forecastType, setForecastType] = useState(initialType);
  const forecasts = {
    daily: useSignForecast('daily', sign.key, today, i18n.locale),
    monthly: useSignForecast('monthly', sign.key, today, i18n.locale),
  };
  const { text, isLoading } = forecasts[forecastType];
  const { run } = useOneAtATime();
  const properties = { forecast_type: forecastType, zodiac_sign: sign.key };

  useEffect(() => {
    trackSpiritualWellness('forecast_details_view', properties);
  }, []);

  const handleTabChange = (type: ForecastType) => {
    trackSpiritualWellness('forecast_details_tab_bar_click', { tab_bar_item: type, zodiac_sign: sign.key });
    setForecastType(type);
    if (!forecasts[type].text) forecasts[type].askAgain();
  };

  const handlePersonalReadingPress = () => {
    trackSpiritualWellness('forecast_details_get_free_personal_reading_button_click', properties);
    navigation.navigate('personal_reading');
  };

  const handleSharePress = () =>
    run(async () => {
      trackSpiritualWellness('forecast_details_share_button_click', properties);
      const { name } = formatSign(sign.key, i18n);
      await shareText({
        message: formatSharedForecast({ type: forecastType, sign, forecast: text, now: new Date(), i18n }),
        title: `${name} ${t(`forecast.title.${forecastType}`)}`,
      });
    });

  const content = () => {
    if (isLoading) return <Loader size="large" color="#338BFF" />;
    if (!text) return <Text text={t('forecast.title.coming_soon')} size="lg" textAlign="center" />;
    return paragraphsOf(text).map((paragraph, index) => <Text key={index} text={paragraph} size="lg" />);
  };

  return (
    <View style={styles.page}>
      <ForecastHeader sign={sign.key} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <SegmentedControl
          name={t('title')}
          value={forecastType}
          onChange={handleTabChange}
          options={[
            { value: 'daily', text: t('forecast.title.daily') },
            { value: 'monthly', text: t('forecast.title.monthly') },
          ]}
        />
        <Text
          text={forecastType === 'daily' ? formatDay(today, i18n.locale) : formatMonth(today, i18n.locale)}
          size="lg"
          weight="semibold"
          textAlign="center"
        />
        <View style={styles.card}>{content()}</View>
      </ScrollView>
      <SpiritualWellnessFooterButton text={t('forecast.title.get_free_reading')} onPress={handlePersonalReadingPress}>
        <IconButton onPress={handleSharePress}>
          <CircleIcon name="share" variant="dark" buttonSize={46} iconSize={22} iconVariant="light" />
        </IconButton>
      </SpiritualWellnessFooterButton>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.fillPrimary },
  content: { gap: 16, padding: 16, paddingBottom: 24 },
  card: {
    justifyContent: 'center',
    gap: 14,
    minHeight: 120,
    padding: 18,
    borderRadius: 18,
    backgroundColor: colors.fillLight,
    ...softShadow(8),
  },
});
