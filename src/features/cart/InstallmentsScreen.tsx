import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { useInstallments } from '@/api/installments/useInstallments';
import { toOptionalNumber } from '@/api/toOptionalNumber';
import { useOneSignalPageValueTrigger } from '@/base/analytics/usePageTriggers';
import { useScreenEvent } from '@/base/analytics/useScreenEvent';
import type { RootRoutes } from '@/base/routes/RootRoutes';
import { useI18n } from '@/base/texts/useI18n';
import { PostHogScreenShot } from '@/device/capture/PostHogScreenShot';
import { CircleIcon } from '@/elements/CircleIcon';
import { Heading } from '@/elements/Heading';
import { IconButton } from '@/elements/IconButton';
import { LinearGradient } from '@/elements/LinearGradient';
import { ScrollView } from '@/elements/ScrollView';
import { roundTop } from '@/elements/shapes';
import { colors } from '@/elements/theme';
import { useVisit } from '@/elements/visit/VisitProvider';
import { WhenLoaded } from '@/elements/WhenLoaded';
import { BankList } from './installments/BankList';
import { InstallmentsPicture } from './installments/InstallmentsPicture';
import { PlanList } from './installments/PlanList';

const FADE = { duration: 180 };

/** The installment plans for a package or for the whole cart. */
export const InstallmentsScreen = () => {
  const { i18n } = useI18n();
  const { bottom } = useSafeAreaInsets();
  const { params = {} } = useRoute<RouteProp<RootRoutes, 'installments_modal'>>();
  const packageId = toOptionalNumber(params.product_id);
  const isCart = !packageId && Boolean(toOptionalNumber(params.price));
  const isPackage = Boolean(packageId) && !toOptionalNumber(params.price);
  const isKnown = isCart || isPackage;
  const plans = useInstallments(packageId, isKnown);
  useScreenEvent('installments');
  useOneSignalPageValueTrigger('installments');

  const darkness = useSharedValue(0);
  const shade = useAnimatedStyle(() => ({ opacity: darkness.get() }));
  const { close } = useVisit();
  useEffect(() => {
    darkness.set(withDelay(350, withTiming(1, FADE)));
  }, [darkness]);

  const fadeOut = () => darkness.set(withTiming(0, FADE, () => scheduleOnRN(close)));

  return (
    <View style={styles.window}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.shade, shade]} />
      <View style={styles.sheet}>
        <IconButton aria-label={i18n.t('buttons.close_modal')} style={styles.close} onPress={fadeOut}>
          <CircleIcon name="close" variant="light" buttonSize={26} iconSize={13} />
        </IconButton>
        <LinearGradient colors={[colors.gradientBrandStart, colors.gradientBrandEnd]} angle={90} style={styles.header}>
          <Heading
            text={i18n.t('texts.installment_modal_header', { number: '0%' })}
            size="lg"
            variant="light"
            style={styles.title}
          />
          <InstallmentsPicture />
        </LinearGradient>
        <ScrollView style={styles.body} contentContainerStyle={[styles.content, { paddingBottom: bottom + 30 }]}>
          {isKnown && (
            <WhenLoaded query={plans}>
              {({ data }) => (
                <>
                  <PlanList plans={data.attributes} isCart={isCart} />
                  <BankList />
                </>
              )}
            </WhenLoaded>
          )}
        </ScrollView>
      </View>
      <PostHogScreenShot
        properties={{ screen_name: 'installments', screen_type: 'installments', product_id: packageId ?? 0 }}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  window: { flex: 1, justifyContent: 'flex-end' },
  shade: { backgroundColor: colors.glassDark },
  sheet: { height: '90%' },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: 84,
    paddingHorizontal: 16,
    paddingBottom: 20,
    ...roundTop(16),
  },
  title: { flex: 1 },
  close: { position: 'absolute', top: -36, right: 12 },
  body: { flex: 1, marginTop: -20, ...roundTop(16), backgroundColor: colors.fillLight },
  content: { gap: 24, padding: 16 },
});

export default InstallmentsScreen;
