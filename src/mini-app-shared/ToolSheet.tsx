import type { ComponentProps, ReactNode, Ref } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScrollView } from '@/elements/ScrollView';
import { colors } from '@/elements/theme';
import { withWindowVisit } from '@/elements/visit/withWindowVisit';
import { CloseButton } from '@/elements/windows/CloseButton';
import { SheetHandle } from '@/elements/windows/SheetHandle';
import { Window } from '@/elements/windows/Window';

export type ToolSheetProps = {
  visible: boolean;
  onClose: () => void;
  /** Stays above the scrolling content. Usually a `SheetTitle`. */
  header: ReactNode;
  /** A button in place of the close button. */
  action?: ReactNode;
  closeVariant?: ComponentProps<typeof CloseButton>['variant'];
  /** Buttons that stay below the scrolling content. */
  footer?: ReactNode;
  /** Covers the whole sheet. */
  dialog?: ReactNode;
  /** The scrolling content. Windows that the sheet opens can be placed here, too. */
  children?: ReactNode;
  /** The ref of the scroll view. */
  ref?: Ref<ScrollView>;
  style?: StyleProp<ViewStyle>;
  scrollStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
};

const Sheet = ({
  visible,
  onClose,
  header,
  action,
  closeVariant,
  footer,
  dialog,
  children,
  ref,
  style,
  scrollStyle,
  contentStyle,
}: ToolSheetProps) => {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <Window visible={visible} onClose={onClose} style={[styles.window, style]}>
      {/* Ends at the keyboard. The window itself reaches a little behind it, and so would `dialog`. */}
      <View style={styles.grow}>
        <View aria-hidden={Boolean(dialog)} style={[styles.grow, { paddingTop: top }]}>
          <SheetHandle />
          <View style={[styles.action, { top: top + 20 }]}>
            {action ?? <CloseButton variant={closeVariant} onPress={onClose} />}
          </View>
          <View style={styles.header}>{header}</View>
          <ScrollView
            ref={ref}
            showsVerticalScrollIndicator={false}
            style={[styles.grow, scrollStyle]}
            contentContainerStyle={[styles.content, !footer && { paddingBottom: bottom + 16 }, contentStyle]}
          >
            {children}
          </ScrollView>
          {footer && <View style={[styles.footer, { paddingBottom: bottom + 12 }]}>{footer}</View>}
        </View>
        {dialog}
      </View>
    </Window>
  );
};

/** A health tool's window. It slides up and covers the whole page. */
export const ToolSheet = withWindowVisit(Sheet);

const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: colors.fillLight },
  grow: { flex: 1 },
  action: { position: 'absolute', right: 16, zIndex: 1 },
  // Keeps the title clear of the close button.
  header: { paddingBottom: 12, paddingHorizontal: 48 },
  content: { gap: 16, paddingHorizontal: 16, paddingBottom: 16 },
  footer: {
    flexDirection: 'row',
    gap: 10,
    paddingHorizontal: 16,
    paddingTop: 12,
    borderTopWidth: 1,
    borderTopColor: colors.borderDefault,
    backgroundColor: colors.fillLight,
  },
});
