import { StyleSheet } from 'react-native';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { getEntryIcon } from './entryDisplay';

/** The emoji of an entry's type, as large as a window's title. */
export const EntryIcon = ({ type }: { type: string }) => <Text text={getEntryIcon(type)} style={styles.icon} />;

const styles = StyleSheet.create({ icon: { fontSize: moderateScale(24), lineHeight: moderateScale(34) } });
