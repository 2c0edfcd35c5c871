import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FACE_SKIN_SCANNER_IMAGE_BASE_URL } from '@/base/config';
import { CloseButton } from '@/elements/modal/CloseButton';
import { Picture } from '@/elements/Picture';
import { SheetHandle } from '@/elements/SheetHandle';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { LightTheme } from '@/elements/theme';
import { eachOpening } from '@/elements/visit/eachOpening';
import { Window } from '@/elements/Window';

type Props = {
  visible: boolean;
  title: string;
  /** A file of the scanner's pictures. */
  picture: string;
  /** What is pressed at the right of the title, if not "close". */
  action?: ReactNode;
  onClose: () => void;
  children: ReactNode;
};

const Scanner = ({ visible, title, picture, action, onClose, children }: Props) => {
  const { top } = useSafeAreaInsets();
  return (
    <Window visible={visible} onClose={onClose} style={styles.window}>
      <View style={{ paddingTop: top }}>
        <SheetHandle />
        <View style={styles.row}>
          <View style={styles.side} />
          <View style={styles.name}>
            <Picture
              source={`${FACE_SKIN_SCANNER_IMAGE_BASE_URL}/${picture}`}
              fallback={null}
              contentFit="contain"
              style={styles.picture}
            />
            <Text text={title} size="xl" weight="bold" numberOfLines={2} role="heading" style={styles.title} />
          </View>
          <View style={[styles.side, styles.action]}>
            {action ?? <CloseButton variant="light" onPress={onClose} />}
          </View>
        </View>
      </View>
      {children}
    </Window>
  );
};

/** Slides up over the scanner's home. */
export const ScannerWindow = eachOpening(Scanner);

const PICTURE = moderateScale(28);

const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: LightTheme.colors.faceSkinScannerBackground },
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, paddingBottom: 12 },
  // As wide on both sides: the title stands in the middle.
  side: { width: 32 },
  action: { alignItems: 'flex-end' },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  picture: { width: PICTURE, height: PICTURE },
  title: { flexShrink: 1, lineHeight: moderateScale(26) },
});
