import { type ComponentProps, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { interpolateColor, useAnimatedRef, useAnimatedStyle, useScrollOffset } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ProductResponse } from '@/api/packages/fetchProduct';
import { useAppContext } from '@/base/flags';
import { useI18n } from '@/base/texts/useI18n';
import { ThemeProvider } from '@/catalogue/product/productTheme';
import { PostHogScreenShot } from '@/device/capture/PostHogScreenShot';
import { ShareableScreen } from '@/device/capture/ShareableScreen';
import { transformMediaData } from '@/device/gallery/media';
import { haptics } from '@/elements/haptics';
import { ProgressiveSections } from '@/elements/ProgressiveSections';
import { colors } from '@/elements/theme';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useIsInFront } from '@/elements/visit/VisitProvider';
import { ChatAiButton } from '@/entries/ChatAiButton';
import { captureCheckoutClick } from '@/events/productEvents';
import { SystemBars } from '@/platform/systemBars/SystemBars';
import { footerPropsOf } from '../cart/footerPropsOf';
import { ProductFooter } from '../cart/ProductFooter';
import { ProductGallery } from '../gallery/ProductGallery';
import { ReviewsAndQuestions } from '../questions/ReviewsAndQuestions';
import { AdvantagesSection } from './AdvantagesSection';
import { BrandSection } from './BrandSection';
import { ChatWithAdmins } from './ChatWithAdmins';
import { CompactProductsSectionCarousel } from './CompactProductsSectionCarousel';
import { Details } from './Details';
import { Freebies } from './Freebies';
import { GlancePreview } from './GlancePreview';
import { Location } from './Location';
import { PriceBlock } from './PriceBlock';
import { ProductHeaderNavigation } from './ProductHeaderNavigation';
import { ProductPageCard } from './ProductPageCard';
import { shareProduct } from './shareProduct';
import { useTalkToAdmin } from './useTalkToAdmin';
import { VuDuzaBg } from './VuDuzaBg';

/** Just above the footer, as the chat button has a margin of its own. */
const CHAT_OFFSET = 64;
/** The scroll offset from which on the header has its full colour. */
const HEADER_FADE = 50;

type Props = {
  response: ProductResponse;
  onAsk: (packageId: number) => void;
};

/** A package's page. Uses the loaded package's id, not the route's: while the next package loads, the last one is still shown. */
export const ProductPage = ({ response, onAsk }: Props) => {
  const { i18n } = useI18n();
  const { ai_chat_enabled } = useAppContext();
  const { top, bottom } = useSafeAreaInsets();
  const isInFront = useIsInFront();
  const { data: product } = response;
  const { attributes } = product;
  const { media, freebie, package_previews, location, details, similar_packages, isSurgery } = attributes;
  const packageId = Number(product.id);
  const cardVariant = isSurgery ? 'surgery' : 'primary';
  const { askAssistant, talkToAdmin } = useTalkToAdmin(product);
  const sharing = useOneAtATime();
  const [isSheetSharing, setSheetSharing] = useState(false);

  const scroll = useAnimatedRef<Animated.ScrollView>();
  const offset = useScrollOffset(scroll);
  const background = isSurgery ? colors.fillNavy : colors.fillLight;
  const headerStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(offset.get(), [0, HEADER_FADE], [`${background}00`, background]),
  }));

  useEffect(() => {
    scroll.current?.scrollTo({ y: 0, animated: true });
  }, [packageId]);

  const share = async () => {
    if (!attributes.full_url) return;
    haptics.softTap();
    await shareProduct(product);
  };

  const footer: ComponentProps<typeof ProductFooter> = {
    ...footerPropsOf(product),
    onPressTalkToAdmin: talkToAdmin,
    handlePressAddToCartCta: (payment_mode) => captureCheckoutClick({ response, payment_mode }),
  };

  return (
    <ThemeProvider isSurgery={isSurgery}>
      {isSurgery && isInFront && <SystemBars style="light" />}
      <ShareableScreen
        screenName="product"
        name={attributes.title}
        code="product"
        variant="ecommerce"
        title={i18n.t('texts.share_ecommerce_product_promo_text')}
        url={attributes.full_url}
        useImageTrim="none"
        onSharingChange={setSheetSharing}
      >
        <Animated.ScrollView
          ref={scroll}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          style={isSurgery && styles.dark}
          contentContainerStyle={styles.content}
        >
          {isSurgery && <VuDuzaBg />}
          <ProductGallery
            key={packageId}
            images={transformMediaData(media, ['package', 'brand', 'review'])}
            isSurgery={isSurgery}
            footer={<ProductFooter {...footer} footerVariant="dark" />}
          />
          <View key={`cards ${packageId}`} style={styles.cards}>
            <ProgressiveSections initialCount={2} areOptional>
              {freebie?.name ? <Freebies data={freebie} /> : null}
              <PriceBlock packageId={packageId} attributes={attributes} />
              {package_previews && package_previews.length > 0 && (
                <GlancePreview data={package_previews} packageId={packageId} />
              )}
              {location && <Location branch={location} count={attributes.locations_quantity} packageId={packageId} />}
              <ReviewsAndQuestions attributes={attributes} packageId={packageId} onAsk={() => onAsk(packageId)} />
              {details && details.length > 0 && <Details details={details} />}
              {similar_packages.length > 0 && (
                <ProductPageCard style={styles.similar}>
                  <CompactProductsSectionCarousel
                    title={i18n.t('texts.products_you_may_like')}
                    data={similar_packages}
                    name="you_may_like_products"
                    cardVariant={cardVariant}
                  />
                </ProductPageCard>
              )}
              <BrandSection attributes={attributes} cardVariant={cardVariant} />
              <AdvantagesSection />
              {!ai_chat_enabled && <ChatWithAdmins onPress={talkToAdmin} />}
            </ProgressiveSections>
          </View>
        </Animated.ScrollView>
        <Animated.View style={[styles.header, { paddingTop: top }, headerStyle]}>
          <ProductHeaderNavigation onPressShare={() => sharing.run(share)} />
        </Animated.View>
        <ProductFooter key={packageId} {...footer} />
        <ChatAiButton offset={CHAT_OFFSET + bottom} onPress={isSurgery ? talkToAdmin : askAssistant} />
        {(sharing.isBusy || isSheetSharing) && <View collapsable={false} style={StyleSheet.absoluteFill} />}
        <PostHogScreenShot
          properties={{
            screen_name: 'product',
            screen_type: 'product',
            product_name: attributes.title,
            product_id: packageId,
          }}
        />
      </ShareableScreen>
    </ThemeProvider>
  );
};

const styles = StyleSheet.create({
  dark: { backgroundColor: colors.fillObsidian },
  // The last lines can be scrolled clear of the chat button.
  content: { paddingBottom: 84 },
  cards: { paddingHorizontal: 12 },
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
  similar: { paddingTop: 22, paddingBottom: 10 },
});
