import { View } from 'react-native';
import { Text } from '@/elements/Text';

/** The unit at the end of a number field. Presses on it go to the field. */
export const FieldUnit = ({ text }: { text: string }) => (
  <View pointerEvents="none">
    <Text text={text} variant="secondary" />
  </View>
);
