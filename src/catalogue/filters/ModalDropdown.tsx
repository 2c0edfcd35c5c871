import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useI18n } from '@/base/texts/useI18n';
import { ScrollView } from '@/elements/ScrollView';
import { roundBottom } from '@/elements/shapes';
import { colors } from '@/elements/theme';
import { PressInside } from '@/elements/windows/PressOutside';
import { useSystemBack } from '@/platform/systemBack/useSystemBack';

type Props = {
  isVisible: boolean;
  onPressOutSide: () => void;
  children?: ReactNode;
  /** Stays visible below the scrolling content. */
  ListFooterComponent?: ReactNode;
  scrollable?: boolean;
  /** Always at the maximum height, whatever the content. */
  fullHeight?: boolean;
  /** Delay of the fade-in in milliseconds, for pages that scroll first. */
  delay?: number;
  /** Positions the top of the panel. */
  style?: StyleProp<ViewStyle>;
};

/** A panel that drops down over the darkened page. */
export const ModalDropdown = ({ isVisible, ...layer }: Props) => isVisible && <Layer {...layer} />;

type BehindProps = { isCovered: boolean; children: ReactNode };

/** The page behind a panel. Screen readers on a phone skip it while it is covered: they would read all of it before the panel. */
export const BehindDropdown = ({ isCovered, children }: BehindProps) => (
  <View collapsable={false} importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'} style={styles.fill}>
    {children}
  </View>
);

const Layer = ({
  onPressOutSide,
  children,
  ListFooterComponent,
  scrollable = false,
  fullHeight = false,
  delay = 0,
  style,
}: Omit<Props, 'isVisible'>) => {
  const { i18n } = useI18n();
  useSystemBack(() => {
    onPressOutSide();
    return true;
  });

  return (
    <Animated.View
      entering={FadeIn.duration(330).delay(delay)}
      exiting={FadeOut.duration(200)}
      style={[styles.layer, style]}
    >
      <PressInside style={styles.fill}>
        <Pressable
          role="button"
          aria-label={i18n.t('buttons.close_modal')}
          style={[StyleSheet.absoluteFill, styles.shade]}
          onPress={onPressOutSide}
        />
        <View style={[styles.panel, fullHeight && styles.high]}>
          {scrollable ? (
            <ScrollView keyboardDismissMode="on-drag" style={styles.scroll} contentContainerStyle={styles.content}>
              {children}
            </ScrollView>
          ) : (
            children
          )}
          {ListFooterComponent}
        </View>
      </PressInside>
    </Animated.View>
  );
};

/** Padding above the first line. */
const DROPDOWN_SCROLL_CONTENT_OFFSET = 8;

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, bottom: 0, left: 0, right: 0, zIndex: 9999 },
  fill: { flex: 1 },
  shade: { backgroundColor: colors.glassDark, cursor: 'auto' },
  panel: { maxHeight: '87%', overflow: 'hidden', ...roundBottom(16), backgroundColor: colors.fillLight },
  high: { height: '87%' },
  scroll: { flexGrow: 0 },
  content: { paddingTop: DROPDOWN_SCROLL_CONTENT_OFFSET },
});
