import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { MedalPicture } from '@/catalogue/badges/badgePictures';
import { BrandGradient } from '@/elements/BrandGradient';
import { Text } from '@/elements/Text';

export const TOP_BRAND_RIBBON_HEIGHT = 27;

type Props = { position: number; style?: StyleProp<ViewStyle> };

/** The brand's rank among the top sellers, on a ribbon. */
export const TopBrandRibbon = ({ position, style }: Props) => {
  const { i18n } = useI18n();
  return (
    <View style={[styles.ribbon, style]}>
      <View style={styles.fold} />
      <BrandGradient pointerEvents="none" style={[StyleSheet.absoluteFill, styles.corners]} />
      <MedalPicture size={19} />
      <Text
        text={i18n.t('texts.top_brand_list', { position })}
        size="xs"
        weight="semibold"
        variant="light"
        numberOfLines={1}
        style={styles.text}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  ribbon: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 5,
    maxWidth: '90%',
    height: TOP_BRAND_RIBBON_HEIGHT,
    paddingLeft: 8,
    paddingRight: 14,
  },
  corners: { borderTopLeftRadius: 8, borderTopRightRadius: 50, borderBottomRightRadius: 50 },
  fold: {
    position: 'absolute',
    left: 0,
    bottom: -7,
    width: 15,
    height: 14,
    borderBottomLeftRadius: 15,
    backgroundColor: '#1F5499',
  },
  text: { flexShrink: 1 },
});
