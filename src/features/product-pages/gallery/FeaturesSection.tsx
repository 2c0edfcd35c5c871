import BedDouble from 'lucide-react-native/icons/bed-double';
import HandHeart from 'lucide-react-native/icons/hand-heart';
import Stethoscope from 'lucide-react-native/icons/stethoscope';
import { StyleSheet, View } from 'react-native';
import type { TextKey } from '@/base/texts/table';
import { useI18n } from '@/base/texts/useI18n';
import type { Drawing } from '@/elements/icons/drawings';
import { LinearGradient } from '@/elements/LinearGradient';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';

const FEATURES: { text: TextKey; Drawing: Drawing }[] = [
  { text: 'texts.reserve_doctors', Drawing: Stethoscope },
  { text: 'texts.operating_room', Drawing: BedDouble },
  { text: 'texts.accompaniment', Drawing: HandHeart },
];

/** What the surgery service includes, on a panel over the bottom of the gallery. */
export const FeaturesSection = () => {
  const { i18n } = useI18n();
  return (
    <LinearGradient colors={[colors.fillCerulean, colors.fillNavy, colors.fillSenary]} style={styles.panel}>
      {FEATURES.map(({ text, Drawing }) => (
        <View key={text} style={styles.feature}>
          <Drawing size={moderateScale(40, 1)} color={colors.iconLight} strokeWidth={1.25} />
          <Text text={i18n.t(text)} size="xs" variant="light" textAlign="center" />
        </View>
      ))}
    </LinearGradient>
  );
};

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    left: 12,
    right: 12,
    bottom: 0,
    height: moderateScale(150, 1),
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 8,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: colors.fillBrandNeutral,
  },
  feature: { flex: 1, alignItems: 'center', gap: 8 },
});
