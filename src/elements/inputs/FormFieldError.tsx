import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '../Text';
import { useAnnouncement } from '../useAnnouncement';

type Props = { error?: { message?: string }; style?: StyleProp<ViewStyle> };

/** The error message below a field. */
export const FormFieldError = ({ error, style }: Props) => {
  useAnnouncement(error?.message);
  return error?.message ? (
    <View role="alert" style={[styles.row, style]}>
      <Text text={error.message} size="xs" variant="error" style={styles.message} />
    </View>
  ) : null;
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 6, marginTop: 4, paddingRight: 16 },
  message: { flexShrink: 1 },
});
