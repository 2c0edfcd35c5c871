import { StyleSheet, View } from 'react-native';
import { PackageCard } from './PackageCard';
import { useLinkTargets } from './useLinkTargets';

/** A card for each package that the message links to. */
export const PackageLinks = ({ text }: { text: string }) => {
  const packages = useLinkTargets(text).filter(({ type }) => type === 'package');
  const links = new Map(packages.map(({ id, link }) => [Number(id), link]));
  if (links.size === 0) return null;
  return (
    <View style={styles.cards}>
      {[...links].map(([id, link]) => (
        <PackageCard key={id} id={id} link={link} />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({ cards: { gap: 12, marginTop: 12 } });
