import { type ReactNode, type RefObject, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '@/elements/Icon';
import { IconButton } from '@/elements/IconButton';
import { moderateScale } from '@/elements/scaling';
import { roundTop } from '@/elements/shapes';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { BottomSheet, type BottomSheetRef } from '@/elements/windows/BottomSheet';
import { SystemBars } from '@/platform/systemBars/SystemBars';

type Props = {
  ref: RefObject<BottomSheetRef | null>;
  /** Opens the sheet. It closes by its arrow, the system's back button or `ref`. */
  isOpen: boolean;
  title: string;
  onDismiss: () => void;
  /** The footer keeps its own distance from the system's bar. */
  hasFooter?: boolean;
  children: ReactNode;
};

/** A dark full-screen sheet for pictures. */
export const GallerySheet = ({ ref, isOpen, title, onDismiss, hasFooter = false, children }: Props) => {
  const { top, bottom } = useSafeAreaInsets();

  useEffect(() => {
    if (isOpen) ref.current?.present();
  }, [isOpen, ref]);

  return (
    <>
      {isOpen && <SystemBars style="light" />}
      <BottomSheet
        ref={ref}
        snapPoints={['100%']}
        enablePanDownToClose={false}
        enableContentPanningGesture={false}
        handleComponent={null}
        backdropProps={{ opacity: 1 }}
        backgroundStyle={styles.background}
        onDismiss={onDismiss}
      >
        <View style={[styles.column, { paddingTop: Math.max(0, top - 10), paddingBottom: hasFooter ? 0 : bottom }]}>
          <View style={styles.row}>
            <IconButton style={styles.back} onPress={() => ref.current?.dismiss()}>
              <Icon name="arrowLeft" size={19} variant="light" />
            </IconButton>
            <Text text={title} size="xl" weight="medium" variant="light" numberOfLines={1} style={styles.title} />
          </View>
          {children}
        </View>
      </BottomSheet>
    </>
  );
};

/** Low, to leave the space to the pictures. */
const ROW_HEIGHT = moderateScale(32);

const styles = StyleSheet.create({
  background: { backgroundColor: colors.borderPrimary, ...roundTop(0) },
  column: { flex: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 13,
    marginVertical: 8,
    maxHeight: ROW_HEIGHT,
  },
  back: { width: 30, height: ROW_HEIGHT },
  title: { flex: 1 },
});
