import { View } from 'react-native';
import { FACE_SKIN_SCANNER_IMAGE_BASE_URL } from '@/base/config';
import { Picture } from '@/elements/Picture';
import { Text } from '@/elements/Text';
import { sharedTransformStyles as styles } from '../features/sharedTransformStyles';

type Props = { file: string; label: string; isLarge?: boolean };

/** An example of a tool's input or result. `file` is on the content host. */
export const Example = ({ file, label, isLarge }: Props) => (
  <View style={styles.example}>
    <Picture
      source={`${FACE_SKIN_SCANNER_IMAGE_BASE_URL}/${file}`}
      style={isLarge ? styles.exampleImage : styles.resultImage}
    />
    <Text text={label} size="sm" textAlign="center" />
  </View>
);
