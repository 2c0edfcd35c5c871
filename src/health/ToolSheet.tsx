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
  /** Above what scrolls: a `SheetTitle`. */
  header: ReactNode;
  /** What is pressed beside it, if not "close". */
  action?: ReactNode;
  closeVariant?: ComponentProps<typeof CloseButton>['variant'];
  /** Below what scrolls: the buttons, always in reach. */
  footer?: ReactNode;
  /** Lies over all of the sheet. */
  dialog?: ReactNode;
  /** Scrolls by itself. Further windows that the sheet opens may stand here too. */
  children?: ReactNode;
  /** The scroll view, for who has to move it. */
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
      {/* The window's own lower edge lies behind the keyboard. */}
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

/** A health tool's window: as large as the page that it slides up over. */
export const ToolSheet = withWindowVisit(Sheet);

const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: colors.fillLight },
  grow: { flex: 1 },
  action: { position: 'absolute', right: 16, zIndex: 1 },
  // Clear of the close button.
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
