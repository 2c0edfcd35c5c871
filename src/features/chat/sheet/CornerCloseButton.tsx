import { StyleSheet } from 'react-native';
import { useVisit } from '@/elements/visit/VisitProvider';
import { CloseButton } from '@/elements/windows/CloseButton';

/** Closes the sheet from its upper right corner. The sheet needs `handleComponent={null}`: a handle would cover the button. */
export const CornerCloseButton = () => {
  const { close } = useVisit();
  return <CloseButton style={styles.corner} onPress={() => close()} />;
};

const styles = StyleSheet.create({ corner: { position: 'absolute', top: 16, right: 16 } });
