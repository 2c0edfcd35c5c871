import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useI18n } from '@/base/texts/useI18n';
import { Heading } from '@/elements/Heading';
import { Icon } from '@/elements/Icon';
import { IconButton } from '@/elements/IconButton';
import type { IconName } from '@/elements/iconNames';
import { ScrollView } from '@/elements/ScrollView';
import { moderateScale } from '@/elements/scaling';
import { roundTop } from '@/elements/shapes';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { ToastProvider } from '@/elements/toast/ToastProvider';
import type { CloseHandler } from '@/elements/visit/createVisit';
import { withWindowVisit } from '@/elements/visit/withWindowVisit';
import { CloseButton } from '@/elements/windows/CloseButton';
import { Window } from '@/elements/windows/Window';
import { ScreenshotPreview } from './ScreenshotPreview';
import { ScreenshotView, type ScreenshotViewRef } from './ScreenshotView';
import type { ScreenshotShareCode } from './shareCodes';
import { useShareActions } from './useShareActions';

/** How much of the system's bars is cut off the picture. */
type Trim = 'full' | 'half' | 'none';

/** The contents of a shared card. */
export type SharedCard = {
  /** The URI of the screen's picture. */
  image: string;
  /** Selects the card's QR code. */
  code?: ScreenshotShareCode;
  /** The card's line about the app. */
  title?: string;
  variant?: 'general' | 'ecommerce' | 'mini_app';
  /** The page's URL, which the user can copy. */
  url?: string;
  /** The title of the shared page, also used for the file name. */
  name?: string;
  /** The screen's name in analytics. */
  screenName: string;
  useImageTrim?: Trim;
  useFooterTrim?: Trim;
  onSharingChange?: (isSharing: boolean) => void;
};

type Props = SharedCard & {
  visible: boolean;
  onClose: CloseHandler;
  /** Shows a toast on the page, once the sheet has closed. */
  showPageToast: (text: string) => void;
};

const FOOTER_COLORS = { general: '#338BFF', ecommerce: '#FF9812', mini_app: '#00AF91' };

const TRIMS: Record<Trim, number> = { full: 1, half: 0.5, none: 0 };

/** The height at the bottom of the window where the actions cover the card. */
const BAND = 116;

type ActionProps = { icon: IconName; label: string; onPress: () => void };

const Action = ({ icon, label, onPress }: ActionProps) => (
  <View style={styles.action}>
    <IconButton aria-label={label} variant="light_gray" style={styles.square} onPress={onPress}>
      <Icon name={icon} size={30} />
    </IconButton>
    <Text text={label} size="xs" textAlign="center" />
  </View>
);

const Content = ({
  onClose,
  image,
  code,
  title = '',
  variant = 'general',
  url,
  name = '',
  screenName,
  useImageTrim = 'full',
  useFooterTrim = 'half',
  onSharingChange,
  showPageToast,
}: Omit<Props, 'visible'>) => {
  const { i18n } = useI18n();
  const { top, bottom } = useSafeAreaInsets();
  const fullCard = useRef<ScreenshotViewRef>(null);
  const actions = useShareActions({
    card: fullCard,
    url,
    name,
    screenName,
    close: onClose,
    onSharingChange,
    showPageToast,
  });

  const shopLine = variant === 'ecommerce' ? i18n.t('texts.share_ecommerce_products_list_promo_text') : '';
  const card = (
    <ScreenshotPreview
      image={image}
      code={code}
      title={title || shopLine}
      imageContainerStyles={{ marginTop: -top * TRIMS[useImageTrim] }}
      footerContainerStyles={{ marginTop: -bottom * TRIMS[useFooterTrim], backgroundColor: FOOTER_COLORS[variant] }}
    />
  );

  return (
    <>
      <View pointerEvents="none" style={[styles.stage, { bottom: bottom + BAND }]}>
        <View style={styles.small}>{card}</View>
      </View>
      {/* The card that is saved and shared, in full size. */}
      <View aria-hidden pointerEvents="none" style={[StyleSheet.absoluteFill, styles.unseen]}>
        <ScreenshotView ref={fullCard} style={styles.full}>
          {card}
        </ScreenshotView>
      </View>
      <View style={[styles.sheet, { paddingBottom: bottom + 16 }]}>
        <View style={styles.header}>
          <Heading text={i18n.t('texts.share_screenshots')} numberOfLines={1} style={styles.title} />
          <CloseButton disabled={actions.isBusy} onPress={onClose} />
        </View>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.actions}>
          <Action icon="download" label={i18n.t('buttons.download')} onPress={actions.save} />
          {actions.copy && <Action icon="link" label={i18n.t('buttons.copy_link')} onPress={actions.copy} />}
          <Action icon="resend" label={i18n.t('buttons.share')} onPress={actions.share} />
        </ScrollView>
      </View>
    </>
  );
};

const Sheet = ({ visible, ...content }: Props) => (
  <Window visible={visible} onClose={content.onClose} animation="fade" style={styles.window}>
    {/* The app's own toasts would be hidden behind this window. */}
    <ToastProvider>
      <Content {...content} />
    </ToastProvider>
  </Window>
);

/** Shows the picture of a screen as a card, to be saved or shared. */
export const ScreenshotShareModal = withWindowVisit(Sheet);

const SIDE = moderateScale(60);

const styles = StyleSheet.create({
  window: { flex: 1, justifyContent: 'flex-end', backgroundColor: colors.glassDarkStrong },
  stage: { position: 'absolute', top: 0, left: 0, right: 0, alignItems: 'center', justifyContent: 'center' },
  // The corners are scaled, too.
  small: { borderRadius: 32, overflow: 'hidden', transform: [{ scale: 0.5 }] },
  unseen: { opacity: 0 },
  full: { position: 'absolute', top: 0, left: 0 },
  sheet: { ...roundTop(16), backgroundColor: colors.fillLight },
  header: {
    minHeight: 28,
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 20,
    marginBottom: 16,
    marginHorizontal: 16,
  },
  title: { flex: 1 },
  actions: { gap: 12, paddingHorizontal: 16 },
  action: { width: SIDE, gap: 8 },
  square: { width: SIDE, height: SIDE, borderRadius: 12 },
});
