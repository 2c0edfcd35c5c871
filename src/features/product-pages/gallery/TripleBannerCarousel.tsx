import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { BannerSchema } from '@/api/catalogue/schemas';
import { DEVICE_WIDTH } from '@/base/config';
import { SingleBannerCarouselItem } from '@/catalogue/banners/SingleBannerCarouselItem';
import { ScrollView } from '@/elements/ScrollView';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';

type Props = {
  data?: BannerSchema[];
  title?: string;
  preferredTextColor?: string;
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
};

/** A row of banners, of which a little more than two are visible at a time. */
export const TripleBannerCarousel = ({
  data = [],
  title,
  preferredTextColor = colors.textPrimary,
  backgroundColor,
  style,
}: Props) => {
  if (data.length === 0) return null;
  return (
    <View style={style}>
      {title ? (
        <Text text={title} size="xl" weight="bold" style={[styles.title, { color: preferredTextColor }]} />
      ) : null}
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
        {data.map((banner) => (
          <SingleBannerCarouselItem
            key={banner.id}
            item={banner}
            backgroundColor={backgroundColor}
            radius={8}
            style={styles.banner}
          />
        ))}
      </ScrollView>
    </View>
  );
};

const WIDTH = DEVICE_WIDTH / 2.07 - 20;

const styles = StyleSheet.create({
  title: { marginHorizontal: 16, marginBottom: 12 },
  strip: { paddingHorizontal: 14 },
  banner: { width: WIDTH, height: WIDTH / 2.3, marginRight: 4, paddingHorizontal: 0 },
});
