import { StyleSheet, View } from 'react-native';
import { LinearGradient } from '@/elements/LinearGradient';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';

const tokens = Object.entries(colors);

export const ColorsSection = () => (
  <View style={styles.grid}>
    {tokens.map(([token, color]) => (
      <View key={token} style={styles.token}>
        {typeof color === 'string' ? (
          <View style={[styles.swatch, { backgroundColor: color }]} />
        ) : (
          <LinearGradient colors={color} angle={90} style={styles.swatch} />
        )}
        <Text text={token} size="xxxss" numberOfLines={2} textAlign="center" />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 10 },
  token: { width: '20%', paddingHorizontal: 3, gap: 3 },
  swatch: { height: 34, borderRadius: 8, borderWidth: 1, borderColor: '#0001' },
});
