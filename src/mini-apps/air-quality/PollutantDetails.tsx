/*
 * Shows the name, description and value of one pollutant, with a comparison to the guideline for
 * pm25 and a tab for each measured pollutant. The user's choice is kept as state, but what is
 * shown is worked out again on each render from the choice and the current reading. Names and
 * units come from the shared table and values from the reading.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Heading } from '@/elements/Heading';
import { disc } from '@/elements/shapes';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import type { Pollutants } from './api/airQualityApiClient';
import { formatOneDecimal } from './scale/formatValue';
import { measuredPollutants, type Pollutant, pollutantTable, timesGuideline } from './scale/pollutants';
import { trackAirQuality, useEventProperties } from './trackAirQuality';

/** Details about one pollutant, with tabs for the others. */
export const PollutantDetails = ({ pollutants }: { pollutants: Pollutants }) => {
  const { t } = useI18n('aqi');
  const properties = useEventProperties();
  // This is a wish and not a promise: the reading may lack the pollutant, so the rendering below
  // uses the one in shown instead.
  const [chosen, setChosen] = useState<Pollutant>('pm25');
  const available = measuredPollutants(pollutants);
  // If pm25 is chosen but not measured, the first available pollutant is shown. The choice itself
  // isn't changed, so pm25 returns as soon as a reading has it again. With an empty list this is
  // undefined.
  const shown = available.includes(chosen) ? chosen : available[0];

  // Handles a reading whose pollutants hold no measured value. It has to stay below the hooks,
  // which must run in the same order on each render, and it narrows the type for the lookups that
  // follow.
  if (!shown) {
    return (
      <View style={styles.card}>
        <Text text={t('no_pollutants')} variant="secondary" textAlign="center" />
      </View>
    );
  }

  // Reports the tab that was pressed, with its name and value, and then switches to it. A press on
  // the tab that is already shown is reported too.
  const choose = (pollutant: Pollutant) => {
    const { name } = pollutantTable[pollutant];
    // The shared properties come last, so they would win over a field of the same name.
    const event = { pollutant: name, pollutant_value: pollutants[pollutant] ?? 0, ...properties };
    trackAirQuality('pollutants_tab_click', event);
    setChosen(pollutant);
  };

  // Looked up by what is shown and not by what was chosen, so the name, unit and value belong
  // together after a fallback.
  const { name, unit } = pollutantTable[shown];
  const value = pollutants[shown] ?? 0;
  // The guideline is compared for pm25 alone. The tabs need at least two pollutants, since a
  // single one leaves nothing to choose.
  return (
    <View style={styles.card}>
      <View style={styles.main}>
        <Heading text={name} size="xxl" />
        <Text text={t(`pollutant.${shown}`)} variant="secondary" />
        <View style={styles.value}>
          <Text text={formatOneDecimal(value)} size="xxxl" weight="bold" />
          <Text text={unit} variant="secondary" />
        </View>
      </View>
      {shown === 'pm25' && (
        <View style={styles.guideline}>
          <View style={styles.badge}>
            <Text text="!" weight="bold" variant="light" />
          </View>
          <Text style={styles.grow}>
            {t('guideline_before')}{' '}
            <Text text={formatOneDecimal(timesGuideline(value))} size="lg" weight="bold" variant="error" />{' '}
            {t('guideline_after')}
          </Text>
        </View>
      )}
      {available.length > 1 && (
        <View role="tablist" aria-label={t('pollutants')} style={styles.tabs}>
          {available.map((pollutant) => {
            // Compared with the shown pollutant, so after a fallback the marked tab still matches
            // the details above it.
            const isShown = pollutant === shown;
            return (
              <Pressable
                key={pollutant}
                role="tab"
                aria-selected={isShown}
                style={[styles.tab, isShown && styles.chosen]}
                onPress={() => choose(pollutant)}
              >
                <Text
                  text={pollutantTable[pollutant].name}
                  weight={isShown ? 'semibold' : 'regular'}
                  variant={isShown ? 'brand' : 'secondary'}
                />
              </Pressable>
            );
          })}
        </View>
      )}
    </View>
  );
};

/**
 * The tabs wrap onto further rows on a narrow screen. The guideline's text takes the width that
 * the badge leaves.
 */
const styles = StyleSheet.create({
  card: { gap: 14, padding: 16, borderRadius: 16, backgroundColor: colors.fillLight },
  main: { gap: 2 },
  value: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  guideline: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 12,
    backgroundColor: colors.fillLightestError,
  },
  badge: { ...disc(26), backgroundColor: colors.fillError },
  grow: { flex: 1 },
  tabs: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tab: {
    minHeight: 40,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 20,
    backgroundColor: colors.fillPrimary,
  },
  chosen: { backgroundColor: colors.fillSecondary },
});
