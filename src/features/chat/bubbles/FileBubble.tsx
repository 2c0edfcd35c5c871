import { Pressable, StyleSheet, View } from 'react-native';
import { isKnown, UNKNOWN } from '@/base/numberFormatter';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { bubbleStyles } from './bubbleStyles';
import { formatFileSize } from './formatFileSize';
import type { MessageBubbleProps } from './MessageBubbleProps';

const MAX_NAME_LENGTH = 30;

const endingOf = (name: string) => /\.(\w{1,5})$/.exec(name)?.[1]?.toUpperCase() ?? '';

/** A document; a press opens it. */
export const FileBubble = ({ message: { file }, variant, onPress, onLongPress }: MessageBubbleProps) => {
  const name = file?.name || UNKNOWN;
  return (
    <Pressable
      role="button"
      aria-label={name}
      onPress={onPress}
      onLongPress={onLongPress}
      style={({ pressed }) => [bubbleStyles[variant], styles.box, pressed && styles.pressed]}
    >
      <View style={styles.sheet}>
        <View style={styles.corner} />
        <View style={styles.label}>
          <Text text={endingOf(name)} size="xxxss" weight="bold" variant="light" />
        </View>
      </View>
      <View style={styles.words}>
        <Text
          text={name.length > MAX_NAME_LENGTH ? `${name.slice(0, MAX_NAME_LENGTH)}...` : name}
          weight="medium"
          numberOfLines={1}
        />
        {isKnown(file?.size) && <Text text={formatFileSize(file.size)} size="xxss" variant="secondary" />}
      </View>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 16,
    backgroundColor: colors.fillAiBubble,
  },
  pressed: { opacity: 0.7 },
  sheet: {
    width: moderateScale(32),
    height: moderateScale(39),
    justifyContent: 'flex-end',
    borderWidth: 1,
    borderRadius: 5,
    borderColor: colors.borderDefault,
    backgroundColor: colors.fillLight,
  },
  corner: {
    position: 'absolute',
    top: -1,
    right: -1,
    width: 11,
    height: 11,
    borderBottomLeftRadius: 4,
    backgroundColor: colors.borderDefault,
  },
  label: {
    alignSelf: 'flex-start',
    marginLeft: -5,
    marginBottom: 6,
    paddingHorizontal: 4,
    paddingVertical: 2,
    borderRadius: 3,
    backgroundColor: colors.fillError,
  },
  words: { flexShrink: 1 },
});
