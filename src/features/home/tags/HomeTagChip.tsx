import { Pressable, StyleSheet, View } from 'react-native';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { DEVICE_WIDTH } from '@/base/config';
import { useI18n } from '@/base/texts/useI18n';
import { dimWhenPressed } from '@/elements/dimWhenPressed';
import { Picture } from '@/elements/Picture';
import { moderateScale } from '@/elements/scaling';
import { triangle } from '@/elements/shapes';
import { Text } from '@/elements/Text';
import { DiscountPicture } from './DiscountPicture';
import { type HomeTab, isDiscount } from './tabs';

const GAP = 4;
const WIDTH = DEVICE_WIDTH / 5 - 12;
/** The distance from one chip to the next. */
export const CHIP_STEP = WIDTH + GAP;

const PICTURE = moderateScale(48, 1);

type Props = {
  tab: HomeTab;
  /** The tag's colour while its packages are shown. */
  activeColor: string | undefined;
  onPress: () => void;
};

export const HomeTagChip = ({ tab, activeColor, onPress }: Props) => {
  const { i18n } = useI18n();
  const name = isDiscount(tab) ? i18n.t('texts.offline_discount') : tab.attributes.name;
  const press = () => {
    const id = Number(tab.id);
    if (id && name) captureAnalyticsEvent('home_screen_banner_tag_icon_click', { tag_id: id, tag_name: name });
    onPress();
  };
  return (
    <Pressable
      role="button"
      aria-label={name}
      aria-expanded={activeColor !== undefined}
      style={dimWhenPressed(styles.chip)}
      onPress={press}
    >
      {isDiscount(tab) ? (
        <DiscountPicture size={PICTURE} />
      ) : (
        <Picture source={tab.attributes.tag_image} style={styles.picture} />
      )}
      <View style={styles.name}>
        <Text
          text={isDiscount(tab) ? i18n.t('buttons.walk_in_payment') : name}
          size="xs"
          textAlign="center"
          numberOfLines={2}
          weight={activeColor ? 'bold' : 'regular'}
          style={activeColor ? { color: activeColor } : undefined}
        />
      </View>
      {/* An arrow that points at the packages below. */}
      {activeColor && <View style={triangle('up', activeColor, 7.5, 8)} />}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  chip: { width: WIDTH, marginRight: GAP, alignItems: 'center', gap: 6 },
  picture: { width: PICTURE, height: PICTURE, borderRadius: PICTURE / 2 },
  name: { minHeight: 39, maxWidth: WIDTH + GAP },
});
