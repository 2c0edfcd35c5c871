import { Pressable, StyleSheet, View } from 'react-native';
import { isKnown, UNKNOWN } from '@/base/numberFormatter';
import { useI18n } from '@/base/texts/useI18n';
import { formatDay } from '@/base/time/days';
import { Icon } from '@/elements/Icon';
import { Loader } from '@/elements/Loader';
import { softShadow } from '@/elements/softShadow';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { AttachmentPicture } from '../sheet/AttachmentPicture';
import type { ReportRoomSchema } from './api/endpoints';

const LONG_PRESS_MS = 500;

type Props = {
  room: ReportRoomSchema;
  isBeingDeleted: boolean;
  disabled: boolean;
  onPress: () => void;
  onLongPress: () => void;
};

/** An entry in the list of reports. A press opens the chat about the report, a long press offers to delete it. */
export const ReportRoomCard = ({ room, isBeingDeleted, disabled, onPress, onLongPress }: Props) => {
  const { lang } = useI18n();
  const { room_name = UNKNOWN, timestamp } = room;
  const time = isKnown(timestamp) ? formatDay(new Date(timestamp), lang, 'HH:mm dd MMM yyyy') : UNKNOWN;
  return (
    <Pressable
      role="button"
      disabled={disabled}
      delayLongPress={LONG_PRESS_MS}
      style={[styles.card, disabled && styles.disabled]}
      onPress={onPress}
      onLongPress={onLongPress}
    >
      <AttachmentPicture source="file" />
      <View style={styles.texts}>
        <Text text={room_name} size="lg" weight="medium" numberOfLines={1} />
        <Text text={time} variant="secondary" numberOfLines={1} />
      </View>
      {isBeingDeleted ? <Loader /> : <Icon name="arrowStrokeRight" size={12} />}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 12,
    backgroundColor: colors.fillLight,
    ...softShadow(12),
  },
  disabled: { opacity: 0.6 },
  texts: { flex: 1, gap: 2 },
});
