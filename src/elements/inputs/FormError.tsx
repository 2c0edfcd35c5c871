import { StyleSheet, View } from 'react-native';
import { moderateScale } from '../scaling';
import { Text } from '../Text';
import { useAnnouncement } from '../useAnnouncement';

/** Errors of the whole form, usually from the server. */
export const FormError = ({ errors }: { errors: readonly string[] }) => {
  useAnnouncement(errors.join('\n'));
  if (errors.length === 0) return null;
  return (
    <View role="alert" style={styles.row}>
      <View style={styles.messages}>
        {errors.map((message, index) => (
          <Text key={index} text={message} size="sm" variant="error" />
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 10, paddingVertical: 12 },
  messages: { flexShrink: 1, marginTop: -moderateScale(3) },
});
