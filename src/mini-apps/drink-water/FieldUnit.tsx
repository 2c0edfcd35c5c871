import { View } from 'react-native';
import { Text } from '@/elements/Text';

/** What a field's number is in, for its end. A press on it is the field's. */
export const FieldUnit = ({ text }: { text: string }) => (
  <View pointerEvents="none">
    <Text text={text} variant="secondary" />
  </View>
);
