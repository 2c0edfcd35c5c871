import { Pressable, StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { dimWhenPressed } from '@/elements/dimWhenPressed';
import { LinearGradient } from '@/elements/LinearGradient';
import { pressedState } from '@/elements/pressedState';
import { softShadow } from '@/elements/softShadow';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import type { ForecastType } from '../api/spiritualWellnessApiClient';

type Props = { view: ForecastType; onPressView: (view: ForecastType) => void; onPressTarot: () => void };

const VIEWS = ['daily', 'monthly'] as const;

/** Switches between daily and monthly forecasts, and opens the tarot page. */
export const ViewBar = ({ view, onPressView, onPressTarot }: Props) => {
  const { t } = useI18n('spiritual_wellness');
  return (
    <View style={styles.bar}>
      {VIEWS.map((one) => {
        const isShown = one === view;
        return (
          <Pressable
            key={one}
            role="button"
            {...pressedState(isShown)}
            style={dimWhenPressed([styles.button, isShown && styles.shown])}
            onPress={() => onPressView(one)}
          >
            <Text
              text={t(`home.${one}_forecasts`)}
              size="sm"
              weight={isShown ? 'semibold' : 'medium'}
              variant={isShown ? 'brand' : 'secondary'}
              textAlign="center"
              numberOfLines={2}
            />
          </Pressable>
        );
      })}
      <Pressable role="button" style={dimWhenPressed(styles.button)} onPress={onPressTarot}>
        <LinearGradient
          colors={[colors.spiritualWellnessTarotGradientStart, colors.spiritualWellnessTarotGradientEnd]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          pointerEvents="none"
          style={[StyleSheet.absoluteFill, styles.corners]}
        />
        <Text text={t('home.tarot')} size="sm" weight="semibold" variant="light" textAlign="center" />
      </Pressable>
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    gap: 6,
    margin: 16,
    marginBottom: 10,
    padding: 6,
    borderRadius: 24,
    backgroundColor: colors.fillLight,
    ...softShadow(10, 2),
  },
  // Buttons with longer texts are wider.
  button: {
    flexGrow: 1,
    flexShrink: 1,
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: 6,
    borderRadius: 18,
  },
  shown: { backgroundColor: '#E8F4FF' },
  corners: { borderRadius: 18 },
});
