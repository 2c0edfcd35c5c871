import type { ReactNode, Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CloseButton } from '@/elements/modal/CloseButton';
import { SlidingWindow } from '@/elements/modal/SlidingWindow';
import { LightTheme } from '@/elements/theme';

type Props = {
  visible: boolean;
  onClose: () => void;
  /** Above what scrolls. */
  header?: ReactNode;
  /** Below it: the buttons, always in reach. */
  footer?: ReactNode;
  /** Scrolls by itself. Further windows that the sheet opens may stand here too. */
  children?: ReactNode;
  /** The scroll view, for who has to move it. */
  ref?: Ref<ScrollView>;
};

/** Every window of the tracker: a sheet as large as the page that slides up over it. Back closes it. */
export const TrackerSheet = ({ visible, onClose, header, footer, children, ref }: Props) => {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <SlidingWindow visible={visible} onClose={onClose} style={[styles.window, { paddingTop: top }]}>
      <View style={styles.handle} />
      <CloseButton style={[styles.close, { top: top + 14 }]} onPress={onClose} />
      {header && <View style={styles.header}>{header}</View>}
      <ScrollView
        ref={ref}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        style={styles.scroll}
        contentContainerStyle={[styles.content, !footer && { paddingBottom: bottom + 16 }]}
      >
        {children}
      </ScrollView>
      {footer && <View style={[styles.footer, { paddingBottom: bottom + 12 }]}>{footer}</View>}
    </SlidingWindow>
  );
};

const { periodTrackerCardBackground, periodTrackerHandleBar, periodTrackerBorderLight } = LightTheme.colors;

const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: periodTrackerCardBackground },
  handle: {
    alignSelf: 'center',
    width: 40,
    height: 4,
    marginTop: 8,
    borderRadius: 2,
    backgroundColor: periodTrackerHandleBar,
  },
  close: { position: 'absolute', right: 14, zIndex: 1 },
  // Clear of the close button.
  header: { paddingTop: 12, paddingBottom: 12, paddingHorizontal: 48 },
  scroll: { flex: 1 },
  content: { paddingHorizontal: 16, paddingBottom: 16, gap: 16 },
  footer: {
    flexDirection: 'row',
    gap: 10,
    paddingHorizontal: 16,
    paddingTop: 12,
    borderTopWidth: 1,
    borderTopColor: periodTrackerBorderLight,
  },
});
