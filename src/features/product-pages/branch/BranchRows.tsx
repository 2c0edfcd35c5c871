import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { BranchResponse } from '@/api/branches/schemas';
import { useI18n } from '@/base/texts/useI18n';
import { useFormatDistance } from '@/catalogue/branches/DistanceText';
import { hasPosition, openMap } from '@/catalogue/branches/openMap';
import { Icon } from '@/elements/Icon';
import type { IconName } from '@/elements/iconNames';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { MapPicture } from '@/entries/drawings/MapPicture';
import { SectionButtons } from '../place/SectionButtons';

const Facts = ({ icon, title, text }: { icon: IconName; title: string; text: string }): ReactNode => (
  <View style={styles.facts}>
    <View style={styles.title}>
      <Icon name={icon} size={15} />
      <Text text={title} weight="semibold" numberOfLines={1} />
    </View>
    <Text text={text} size="xs" />
  </View>
);

/** A branch's opening hours and address. A press on the address opens the map app. */
export const BranchRows = ({ attributes }: { attributes: BranchResponse['data']['attributes'] }) => {
  const { i18n } = useI18n();
  const { business_hours, address, distance } = attributes;
  const distanceText = useFormatDistance()(distance);
  return (
    <SectionButtons>
      {business_hours ? (
        <View key="hours" style={styles.row}>
          <Facts icon="clockOutlines" title={i18n.t('texts.business_hours')} text={business_hours} />
        </View>
      ) : null}
      {address ? (
        <Pressable
          key="address"
          role="link"
          disabled={!hasPosition(attributes)}
          style={styles.row}
          onPress={() => openMap(attributes)}
        >
          <Facts icon="markerPin" title={i18n.t('texts.address')} text={address} />
          {distanceText && (
            <View style={styles.map}>
              <Text text={distanceText} size="xs" variant="light" numberOfLines={1} style={styles.distance} />
              <MapPicture size={44} />
            </View>
          )}
        </Pressable>
      ) : null}
    </SectionButtons>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 54,
    paddingVertical: 10,
    paddingHorizontal: 8,
  },
  facts: { flex: 1, gap: 4 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  map: { alignItems: 'center', gap: 4 },
  distance: {
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderRadius: 6,
    overflow: 'hidden',
    backgroundColor: colors.fillWeak,
  },
});
