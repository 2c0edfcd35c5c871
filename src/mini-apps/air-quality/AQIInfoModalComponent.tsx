/*
 * Shows a page window that explains the scale: a definition, a row with face, texts and range for
 * each band, and a card that leads to the assistant. The parent owns the visibility, and this
 * component only asks for a change through onClose. Each opening is reported with the event
 * properties that the page shares.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { ScrollView } from '@/elements/ScrollView';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useBottomPadding } from '@/elements/useBottomPadding';
import { PageWindow } from '@/elements/windows/PageWindow';
import { BandFace } from './BandFace';
import { bandTextShadow } from './bandTextShadow';
import { QuestionsCard } from './QuestionsCard';
import { bands } from './scale/bands';
import { trackAirQuality, useEventProperties } from './trackAirQuality';
import { useAskAssistant } from './useAskAssistant';

type Props = { visible: boolean; onClose: () => void };

/** Explains the AQI scale. */
export const AQIInfoModalComponent = ({ visible, onClose }: Props) => {
  const { t } = useI18n('aqi');
  const properties = useEventProperties();
  const bottom = useBottomPadding();
  const askAssistant = useAskAssistant();

  // The effect event reads the properties of the latest render without being a dependency of the
  // effect. If they were a dependency, a new properties object would count another view while the
  // window stays open.
  const trackView = useEffectEvent(() => trackAirQuality('homescreen_aqi_info_view', properties));
  // This also runs on mount, so the check keeps a closed window from being counted. Opening,
  // closing and opening again counts two views.
  useEffect(() => {
    if (visible) trackView();
  }, [visible]);

  // The click is reported first, then the window is asked to close, and only then is the assistant
  // called.
  const ask = () => {
    trackAirQuality('homescreen_aqi_info_ask_ruvo_ai_health_assistant_button_click', properties);
    onClose();
    askAssistant();
  };

  return (
    <PageWindow visible={visible} title={t('scale_title')} subtitle={t('scale_subtitle')} onClose={onClose}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={[styles.content, bottom]}>
        <View style={styles.card}>
          <Text text={t('scale_definition')} />
        </View>
        <View style={styles.card}>
          {bands.map((band) => (
            <View key={band.id} style={styles.band}>
              <BandFace band={band} size={moderateScale(40)} />
              <View style={styles.texts}>
                <Text text={t(`band.${band.id}`)} weight="semibold" />
                <Text text={t(`about.${band.id}`)} size="sm" variant="secondary" />
              </View>
              <View style={[styles.range, { backgroundColor: band.color }]}>
                <Text
                  text={band.range}
                  size="sm"
                  weight="semibold"
                  variant="light"
                  textAlign="center"
                  style={bandTextShadow}
                />
              </View>
            </View>
          ))}
        </View>
        <QuestionsCard onAsk={ask} />
      </ScrollView>
    </PageWindow>
  );
};

const styles = StyleSheet.create({
  content: { gap: 16, padding: 16 },
  card: { gap: 18, padding: 16, borderRadius: 16, backgroundColor: colors.fillLight },
  band: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
  range: { minWidth: moderateScale(76), paddingVertical: 5, borderRadius: 14 },
});
