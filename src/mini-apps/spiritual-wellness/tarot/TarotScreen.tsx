import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { SpiritualWellnessStackParams } from '@/base/routes/params';
import { useI18n } from '@/base/texts/useI18n';
import { dimWhenPressed } from '@/elements/dimWhenPressed';
import { ScrollView } from '@/elements/ScrollView';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useBottomPadding } from '@/elements/useBottomPadding';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useVisit } from '@/elements/visit/VisitProvider';
import { ToolIllustration } from '@/mini-app-shared/ToolIllustration';
import { ToolPage } from '@/mini-app-shared/ToolPage';
import { showAlert } from '@/platform/alerts/showAlert';
import { reportError } from '@/platform/errorReports/reportError';
import type { SpreadType } from '../api/spiritualWellnessApiClient';
import { getPictureUrl } from '../pictures';
import { LoadingModal } from '../reading/LoadingModal';
import { lastTarotReading } from '../reading/lastReadings';
import { SpiritualWellnessHeaderNavigation } from '../SpiritualWellnessHeaderNavigation';
import { getSpreadTitle, TAROT_SPREADS } from '../spreads';
import { trackSpiritualWellness } from '../trackSpiritualWellness';
import { TAROT_LIMIT, useTarotReadings } from './useTarotReadings';

/** The user is told of the limit when this many readings are left today, or fewer. */
const FEW = 2;

/** The tarot spreads. A press on one generates a reading. */
const Spreads = ({ userId }: { userId: string }) => {
  const { i18n, t } = useI18n('spiritual_wellness');
  const navigation = useNavigation<NativeStackNavigationProp<SpiritualWellnessStackParams>>();
  const bottom = useBottomPadding();
  const { count, generate } = useTarotReadings(userId);
  const { run, isBusy } = useOneAtATime();
  const visit = useVisit();
  const remaining = TAROT_LIMIT - count;

  useEffect(() => {
    trackSpiritualWellness('personal_reading_tarot_view');
  }, []);

  const showLimitNotice = useEffectEvent(() =>
    showAlert(
      t('tarot.alerts.limit_notice_title'),
      t('tarot.alerts.limit_notice_message', {
        count: remaining,
        plural: remaining === 1 ? '' : 's',
      }),
    ),
  );
  useEffect(() => {
    if (remaining > 0 && remaining <= FEW) showLimitNotice();
  }, [remaining]);

  const showError = () => showAlert(i18n.t('texts.oops'), t('tarot.alerts.generation_failed'));

  const handleSpreadSelect = async (type: SpreadType) => {
    trackSpiritualWellness('personal_reading_tarot_menu_card_click', { tarot_type: TAROT_SPREADS[type].analyticsName });
    try {
      const reading = await generate(type);
      visit.runWhenInFront(() => {
        if (lastTarotReading.write(userId, reading)) navigation.navigate('tarot_reading');
        else showError();
      });
    } catch (error) {
      reportError(error);
      visit.runWhenInFront(showError);
    }
  };

  return (
    <View style={styles.page}>
      <SpiritualWellnessHeaderNavigation />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={[styles.content, bottom]}>
        <View role="heading">
          <Text text={t('tarot.screen_title_top')} size="2xxl" weight="semibold" textAlign="center" />
          <Text text={t('tarot.screen_title_bottom')} size="2xxl" weight="semibold" textAlign="center" />
        </View>
        <Text text={t('tarot.screen_subtitle')} size="xl" variant="secondary" textAlign="center" />
        <ToolIllustration source={getPictureUrl('magic-ball.png')} size={140} style={styles.ball} />
        <View style={styles.spreads}>
          {(Object.keys(TAROT_SPREADS) as SpreadType[]).map((type) => (
            <Pressable
              key={type}
              role="button"
              disabled={remaining <= 0}
              style={dimWhenPressed([styles.spread, remaining <= 0 && styles.dimmed])}
              onPress={() => run(() => handleSpreadSelect(type))}
            >
              <ToolIllustration source={getPictureUrl(TAROT_SPREADS[type].icon)} size={moderateScale(60)} />
              <Text text={getSpreadTitle(type, i18n)} weight="semibold" textAlign="center" />
              <Text
                text={t('tarot.card_count', { count: TAROT_SPREADS[type].cardCount })}
                size="sm"
                variant="secondary"
                textAlign="center"
              />
            </Pressable>
          ))}
        </View>
        {remaining <= 0 && (
          <Text
            text={t('tarot.alerts.daily_limit_message', { limit: TAROT_LIMIT })}
            variant="secondary"
            textAlign="center"
          />
        )}
      </ScrollView>
      <LoadingModal visible={isBusy} />
    </View>
  );
};

export const TarotScreen = () => (
  <ToolPage tool="spiritual_wellness" page="tarot" isShareable={false}>
    {(userId) => <Spreads userId={userId} />}
  </ToolPage>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.fillLight },
  content: { gap: 16, paddingTop: 16, paddingHorizontal: 16 },
  ball: { alignSelf: 'center' },
  spreads: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 16 },
  spread: {
    width: '47%',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 16,
    paddingHorizontal: 8,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: colors.borderDefault,
    backgroundColor: colors.fillLight,
  },
  dimmed: { opacity: 0.5 },
});
