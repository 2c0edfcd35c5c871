import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';

const SIZE = moderateScale(26);

/** The colours of the ribbon, the rim and the face, for the first three ranks. */
const MEDALS = [
  ['#F2554B', '#F5A90B', '#FFD45C'],
  ['#338BFF', '#9FB2BD', '#D8E2E6'],
  ['#0ECC4A', '#C07A3E', '#EBAE79'],
];

/** The rank of an item in a list. The first three have a medal. */
export const RankMark = ({ place }: { place: number }) => {
  const [ribbon, rim, face] = MEDALS[place - 1] ?? [];
  return (
    <View style={styles.mark}>
      {ribbon && (
        <View style={StyleSheet.absoluteFill}>
          <Svg width={SIZE} height={SIZE} viewBox="0 0 26 26" aria-hidden>
            <Path d="m7 14-3.5 9.5 4.5-1 2.5 3 2.5-8 2.5 8 2.5-3 4.5 1L19 14z" fill={ribbon} />
            <Circle cx="13" cy="11" r="10" fill={rim} />
            <Circle cx="13" cy="11" r="7.6" fill={face} />
          </Svg>
        </View>
      )}
      <Text
        text={String(place)}
        size="xs"
        weight={ribbon ? 'bold' : 'medium'}
        variant={ribbon ? 'prominence' : 'secondary'}
        style={ribbon && styles.onMedal}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  mark: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
  onMedal: { marginBottom: moderateScale(4) },
});
