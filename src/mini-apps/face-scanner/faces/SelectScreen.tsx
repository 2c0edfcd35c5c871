/*
 * Fills the general two-photo page with the words and examples of the skin comparison. It keeps no
 * state: the photos, the busy flag and both callbacks pass straight through to that page. What it
 * adds is the sample row, with an arrow down to the kind of result to expect.
 */
import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Icon } from '@/elements/Icon';
import { moderateScale } from '@/elements/scaling';
import { disc } from '@/elements/shapes';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { sharedTransformStyles } from '../features/sharedTransformStyles';
import { Example } from '../generation/Example';
import { ExampleRow, type PairProps, PairScreen } from './PairScreen';

/** Explains the comparison, and asks for the two photos. */
export const SelectScreen = (pair: PairProps) => {
  const { t } = useI18n('face_skin_scanner');
  // Shared by the cards and the example pictures, so that a sample and the slot it explains carry
  // the same name.
  const labels = { A: t('face_a'), B: t('face_b') };
  return (
    <PairScreen
      title={t('skin_comparison')}
      subtitle={t('pk_subtitle')}
      labels={labels}
      sign="VS"
      start={t('pk_start_comparison')}
      disclaimer={t('pk_disclaimer')}
      {...pair}
    >
      <ExampleRow>
        <Example file="skin-comparison-input-a.jpg" label={labels.A} />
        <View style={styles.badge}>
          <Text text="VS" size="sm" weight="bold" variant="light" />
        </View>
        <Example file="skin-comparison-input-b.jpg" label={labels.B} />
      </ExampleRow>
      <Icon name="arrowBottom" size={18} />
      <View style={sharedTransformStyles.document}>
        <Text text="🏆" aria-hidden />
        <Text text={t('pk_detailed_comparison')} weight="semibold" />
      </View>
    </PairScreen>
  );
};

/**
 * The disc gives the size and shape, and the colour is added after it.
 */
const styles = StyleSheet.create({
  badge: { ...disc(moderateScale(36)), backgroundColor: colors.faceSkinScannerBlue },
});
