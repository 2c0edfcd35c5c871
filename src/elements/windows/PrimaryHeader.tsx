import type { ReactNode } from 'react';
import { type GestureResponderEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import type { TextSize } from '../fontStyles';
import { Heading } from '../Heading';
import { Text } from '../Text';
import { CloseButton, type CloseButtonProps } from './CloseButton';
import type { ModalIntro } from './useModalIntro';
import { useTitleShake } from './useTitleShake';

export type PrimaryHeaderProps = {
  title?: string;
  titleIcon?: ReactNode;
  titleTextSize?: TextSize;
  titleNumberOfLines?: number;
  description?: string;
  closable?: boolean;
  closeIconVariant?: CloseButtonProps['variant'];
  closableStyles?: StyleProp<ViewStyle>;
  headerContainerStyles?: StyleProp<ViewStyle>;
  titleShakeKey?: number;
};

type Props = PrimaryHeaderProps & { onClose: (event: GestureResponderEvent) => void; intro?: ModalIntro };

export const PrimaryHeader = ({
  title,
  titleIcon,
  titleTextSize = 'xl',
  titleNumberOfLines = 2,
  description,
  closable,
  closeIconVariant,
  closableStyles,
  headerContainerStyles,
  titleShakeKey,
  onClose,
  intro,
}: Props) => {
  const shake = useTitleShake(titleShakeKey);
  const isPlaying = intro && !intro.isDone;

  const titleText = title !== undefined && (
    <Heading text={title} size={titleTextSize} numberOfLines={titleNumberOfLines} />
  );
  const descriptionText = description ? (
    <Text
      text={description}
      size="sm"
      variant="secondary"
      textAlign={intro ? 'center' : undefined}
      style={styles.description}
    />
  ) : null;

  return (
    <Animated.View style={[styles.header, intro?.styles.header]} onLayout={intro?.measureHeader}>
      <View style={[styles.row, headerContainerStyles]}>
        {intro ? (
          <View style={[styles.group, intro.isDone && styles.wide, titleIcon !== undefined && styles.besideIcon]}>
            <Animated.View style={[styles.group, intro.styles.title]}>
              {titleIcon}
              {titleText}
            </Animated.View>
          </View>
        ) : (
          <>
            {titleIcon}
            {titleText && <Animated.View style={[styles.wide, shake]}>{titleText}</Animated.View>}
          </>
        )}
        {closable && (
          <CloseButton
            variant={closeIconVariant}
            style={[styles.close, isPlaying && styles.unseen, closableStyles]}
            onPress={onClose}
          />
        )}
      </View>
      {isPlaying && descriptionText ? (
        <Animated.View style={[styles.window, intro.styles.descriptionWindow]}>
          <Animated.View style={[styles.measured, intro.styles.description]} onLayout={intro.measureDescription}>
            {descriptionText}
          </Animated.View>
        </Animated.View>
      ) : (
        descriptionText
      )}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  header: { marginTop: 20, minHeight: 28, marginHorizontal: 16 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  group: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', flexShrink: 1, gap: 10 },
  wide: { flex: 1 },
  besideIcon: { marginLeft: 26 },
  close: { marginRight: 4 },
  // It can be pressed all the same.
  unseen: { opacity: 0 },
  description: { paddingTop: 8, paddingBottom: 6 },
  window: { overflow: 'hidden' },
  measured: { position: 'absolute', left: 0, right: 0 },
});
