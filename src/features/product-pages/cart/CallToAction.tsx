import { Pressable, StyleSheet, View } from 'react-native';
import { DEVICE_WIDTH } from '@/base/config';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import type { IconVariant, TextVariant } from '@/elements/colors/variantColor';
import { Icon } from '@/elements/Icon';
import type { IconName } from '@/elements/iconNames';
import { Text } from '@/elements/Text';
import { type CallsToAction, layoutOf } from './layoutOf';

/** Narrow phones need smaller letters for the longest label. */
const IS_SMALL_PHONE = DEVICE_WIDTH < 380;

type SmallButtonProps = { icon: IconName; text: string; variant: TextVariant & IconVariant; onPress: () => void };

const SmallButton = ({ icon, text, variant, onPress }: SmallButtonProps) => (
  <Pressable role="button" aria-label={text} style={styles.small} onPress={onPress}>
    <Icon name={icon} size={24} variant={variant} />
    <Text text={text} size="xxss" variant={variant} numberOfLines={1} textAlign="center" />
  </Pressable>
);

type Props = CallsToAction & {
  hasOptions: boolean;
  /** The bar has a dark background. */
  isDark: boolean;
  isBusy: boolean;
  onPressPrimary: () => void;
  onPressSecondary: () => void;
  onPressTalkToAdmin: () => void;
  onPressBrand: () => void;
};

/** The buttons of the bar below a package: chat, brand, and the package's own calls to action. */
export const CallToAction = ({
  hasOptions,
  isDark,
  isBusy,
  onPressPrimary,
  onPressSecondary,
  onPressTalkToAdmin,
  onPressBrand,
  ...calls
}: Props) => {
  const { i18n } = useI18n();
  const { primaryButtonLabel: primary, secondaryButtonLabel: secondary } = calls;
  const layout = layoutOf(calls);
  const small = isDark ? 'light' : 'primary';
  const busy = { disabled: isBusy, loading: isBusy };

  /** The primary action is a chat: it gets the wide button, and the cart icon leads to the payment by QR code. */
  const isChatFirst = Boolean(calls.isPrimaryCtaChat);

  return (
    <View style={styles.row}>
      <View style={styles.icons}>
        <SmallButton icon="support" text={i18n.t('buttons.chat')} variant={small} onPress={onPressTalkToAdmin} />
        <SmallButton icon="kiosk" text={i18n.t('texts.brand')} variant={small} onPress={onPressBrand} />
      </View>
      {layout === 'payment' && (
        <Button
          variant="brand_dark"
          size="lg"
          {...busy}
          style={[styles.main, styles.roomy]}
          styleContainer={styles.words}
          onPress={onPressPrimary}
        >
          <Icon name="addCart" size={21} variant="light" />
          <Text
            text={hasOptions ? primary || i18n.t('buttons.customize_your_package') : i18n.t('buttons.add_to_cart')}
            size={IS_SMALL_PHONE ? 'base' : 'lg'}
            weight="medium"
            variant="light"
            numberOfLines={1}
            style={styles.label}
          />
        </Button>
      )}
      {layout === 'chat' && (
        <Button
          text={primary || secondary || i18n.t('buttons.contact_qx_care_team')}
          {...busy}
          style={styles.main}
          onPress={onPressSecondary}
        />
      )}
      {layout === 'combined' && (
        <View style={[styles.main, styles.pair]}>
          <Button
            aria-label={i18n.t('buttons.add_to_cart')}
            variant="brand_dark"
            size="lg"
            fullWidth={false}
            rounded={false}
            {...busy}
            style={styles.cart}
            customBorders={styles.left}
            onPress={isChatFirst ? onPressSecondary : onPressPrimary}
          >
            <Icon name="addCart" size={24} variant="light" />
          </Button>
          <Button
            text={isChatFirst ? primary : secondary}
            size="lg"
            rounded={false}
            {...busy}
            style={styles.main}
            customBorders={styles.right}
            onPress={isChatFirst ? onPressPrimary : onPressSecondary}
          />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 16 },
  icons: { flexDirection: 'row', gap: 10, marginLeft: 8, top: 6 },
  small: { alignItems: 'center', gap: 4, minWidth: 40, paddingHorizontal: 4 },
  main: { flex: 1 },
  roomy: { paddingHorizontal: 8 },
  words: { gap: 6 },
  label: { flexShrink: 1 },
  pair: { flexDirection: 'row' },
  cart: { minWidth: 64 },
  left: { borderTopLeftRadius: 26, borderBottomLeftRadius: 26 },
  right: { borderTopRightRadius: 26, borderBottomRightRadius: 26 },
});
