import { type ReactNode, useEffect, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useI18n } from '@/base/texts/useI18n';
import { Heading } from '@/elements/Heading';
import { ScrollView } from '@/elements/ScrollView';
import { roundTop } from '@/elements/shapes';
import { colors } from '@/elements/theme';
import { BottomSheet, type BottomSheetRef } from '@/elements/windows/BottomSheet';
import { SheetHandle } from '@/elements/windows/SheetHandle';

type Props = {
  title: string;
  /** Called after the sheet has closed. */
  onClose: () => void;
  children: ReactNode;
  /** Stays below the scrolling content. */
  footer?: ReactNode;
};

/**
 * The handle also closes the sheet when it is pressed: the sheet covers the whole page, so there is nothing beside it to press.
 */
const Grip = ({ onPress }: { onPress: () => void }) => {
  const { i18n } = useI18n();
  const { top } = useSafeAreaInsets();
  return (
    <Pressable role="button" aria-label={i18n.t('buttons.close_modal')} style={{ paddingTop: top }} onPress={onPress}>
      <SheetHandle />
    </Pressable>
  );
};

/** A bottom sheet that covers the whole page. It opens when it is mounted. */
export const FullSheet = ({ title, onClose, children, footer }: Props) => {
  const { top, bottom } = useSafeAreaInsets();
  const sheet = useRef<BottomSheetRef>(null);
  useEffect(() => sheet.current?.present(), []);
  return (
    <BottomSheet
      ref={sheet}
      snapPoints={['100%']}
      enableContentPanningGesture={false}
      handleComponent={Grip}
      backgroundStyle={styles.sheet}
      onDismiss={onClose}
    >
      <Heading text={title} weight="bold" textAlign="center" style={[styles.title, { marginTop: top + 24 }]} />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: footer ? 24 : 24 + bottom }]}>
        {children}
      </ScrollView>
      {footer && <View style={[styles.footer, { paddingBottom: 12 + bottom }]}>{footer}</View>}
    </BottomSheet>
  );
};

const styles = StyleSheet.create({
  sheet: { ...roundTop(0), backgroundColor: colors.fillPrimary },
  title: { marginHorizontal: 16, marginBottom: 8 },
  content: { gap: 14, padding: 16 },
  footer: {
    gap: 8,
    paddingTop: 10,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: colors.borderDefault,
    backgroundColor: colors.fillLight,
  },
});
