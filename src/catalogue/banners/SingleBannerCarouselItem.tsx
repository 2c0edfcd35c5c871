import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { BannerSchema } from '@/api/catalogue/schemas';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { DEVICE_WIDTH } from '@/base/config';
import { useI18n } from '@/base/texts/useI18n';
import { PageLink } from '@/elements/PageLink';
import { Picture } from '@/elements/Picture';
import { softShadow } from '@/elements/softShadow';
import { colors } from '@/elements/theme';
import { pageOf, pushTarget } from '../redirects';

export const BANNER_CAROUSEL_WIDTH = DEVICE_WIDTH;
export const BANNER_CAROUSEL_HEIGHT = DEVICE_WIDTH / 2.43;

type Props = { item: BannerSchema; backgroundColor?: string; radius?: number; style?: StyleProp<ViewStyle> };

export const SingleBannerCarouselItem = ({ item, backgroundColor = colors.fillLight, radius = 12, style }: Props) => {
  const { i18n } = useI18n();
  const { id, attributes } = item;
  const press = () => {
    if (id) captureAnalyticsEvent('home_screen_banner_carousel_click', { mobile_widget_id: id });
    pushTarget(attributes);
  };
  return (
    <PageLink
      to={pageOf(attributes)}
      aria-label={i18n.t('texts.campaign')}
      style={[styles.cell, style]}
      onPress={press}
    >
      <View style={[styles.fill, { backgroundColor, borderRadius: radius, ...softShadow(radius, 1) }]}>
        <Picture
          source={attributes.image}
          fallback={null}
          priority="high"
          style={[styles.fill, { borderRadius: radius }]}
        />
      </View>
    </PageLink>
  );
};

const styles = StyleSheet.create({
  cell: { height: BANNER_CAROUSEL_HEIGHT, paddingHorizontal: 12 },
  fill: { flex: 1 },
});
