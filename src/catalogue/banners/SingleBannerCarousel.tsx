import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { BannerSchema } from '@/api/catalogue/schemas';
import { lazyPart } from '@/elements/lazyPart';
import type { BannersProps } from './LoopingBanners';
import { SingleBannerCarouselItem } from './SingleBannerCarouselItem';

const FirstBanner = ({ data: [first] }: BannersProps) => first && <SingleBannerCarouselItem item={first} />;

const LoopingBanners = lazyPart(() => import('./LoopingBanners').then((module) => module.LoopingBanners), FirstBanner);

/** The shop's banners, one at a time. */
export const SingleBannerCarousel = ({
  data = [],
  style,
  ...rest
}: Omit<BannersProps, 'data'> & { data?: BannerSchema[]; style?: StyleProp<ViewStyle> }) => {
  if (data.length === 0) return null;
  return (
    <View style={style}>
      {data.length === 1 ? <FirstBanner data={data} {...rest} /> : <LoopingBanners data={data} {...rest} />}
    </View>
  );
};
