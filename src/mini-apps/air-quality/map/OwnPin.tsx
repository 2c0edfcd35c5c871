import { StyleSheet, View } from 'react-native';
import { isKnown } from '@/base/numberFormatter';
import { useI18n } from '@/base/texts/useI18n';
import { softShadow } from '@/elements/softShadow';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useVisitState } from '@/elements/visit/useVisitState';
import { MapPin } from '@/platform/map/MapPin';
import type { Position } from '@/platform/position/types';
import { bandOf } from '../scale/bands';
import { AqiPin } from './AqiPin';

/** An anchor that places the note above the pin. */
const ABOVE = { x: 0.5, y: 1.55 };

/** Marks the place whose air the tracker shows. On the large map, a press opens a note about it. */
export const OwnPin = ({ position, aqi: measured, isTile }: { position: Position; aqi?: number; isTile: boolean }) => {
  const aqi = isKnown(measured) ? measured : 0;
  const { t } = useI18n('aqi');
  const [isNamed, setNamed] = useVisitState('own place is named', false);
  const title = t('your_location');
  const description = aqi ? `${t('aqi')}: ${aqi}` : t('here');
  return (
    <>
      <AqiPin
        {...position}
        isOwn
        text={aqi ? String(aqi) : '?'}
        color={aqi ? bandOf(aqi).color : colors.fillBrand}
        label={isTile ? undefined : `${title}, ${description}`}
        onPress={isTile ? undefined : () => setNamed(!isNamed)}
      />
      {isNamed && (
        <MapPin {...position} anchor={ABOVE} zIndex={1001} version={description}>
          <View style={styles.note}>
            <Text text={title} size="sm" weight="semibold" numberOfLines={1} />
            <Text text={description} size="xs" variant="secondary" numberOfLines={1} />
          </View>
        </MapPin>
      )}
    </>
  );
};

const styles = StyleSheet.create({
  note: {
    minWidth: 110,
    alignItems: 'center',
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 10,
    backgroundColor: colors.fillLight,
    ...softShadow(10, 2),
  },
});
