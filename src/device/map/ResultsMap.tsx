import { type ReactElement, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useI18n } from '@/base/texts/useI18n';
import { AbsoluteLoader } from '@/elements/AbsoluteLoader';
import { OptionalPart } from '@/elements/OptionalPart';
import { softShadow } from '@/elements/softShadow';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { SnapStrip } from '@/platform/strip/SnapStrip';
import type { SnapStripRef } from '@/platform/strip/types';
import { CardsListMap } from './CardsListMap';
import { MapMarker } from './MapMarker';
import type { LatLng } from './region';

const GAP = 5;

/** A result, with one card and a pin for each of its places. */
type MapItem<Item> = { id: string; name: string; places: LatLng[]; prices?: number[]; item: Item };

export type ResultsMapProps = {
  /** The last results may stay on the map meanwhile. */
  isLoading: boolean;
  initialLocation?: LatLng;
  onChangeMapRegion?: (viewport: string) => void;
  /** Shown when there are no results. By default it tells the user to move the map. */
  emptyText?: string;
  ref?: Ref<SnapStripRef>;
};

type Props<Item> = ResultsMapProps & {
  data: MapItem<Item>[];
  cardWidth: number;
  renderCard: (item: Item) => ReactElement;
  /** Whether the map moves back to the selected pin when a swipe ends at its card. */
  returnsToSelected?: boolean;
};

/** Results on a map, with their cards below. A press on a pin scrolls to its card, and a swipe to a card selects its pin. */
export const ResultsMap = <Item,>({
  data,
  isLoading,
  initialLocation,
  onChangeMapRegion,
  emptyText,
  cardWidth,
  renderCard,
  returnsToSelected = false,
  ref,
}: Props<Item>) => {
  const { i18n } = useI18n();
  const { bottom } = useSafeAreaInsets();
  const strip = useRef<SnapStripRef>(null);
  const [selected, setSelected] = useState<{ id: string; place: LatLng }>();
  const [height, setHeight] = useState(0);
  useImperativeHandle(ref, () => ({ scrollToIndex: (index) => strip.current?.scrollToIndex(index) }));

  const press = (index: number, id: string, place: LatLng) => {
    setSelected({ id, place });
    strip.current?.scrollToIndex(index);
  };

  const swipe = (index: number) => {
    const { id, places: [place] = [] } = data[index] ?? {};
    if (!id || !place || (id === selected?.id && !returnsToSelected)) return;
    setSelected({ id, place: { ...place } });
  };

  const isSelected = ({ lat, lng }: LatLng) => selected?.place.lat === lat && selected.place.lng === lng;

  return (
    <>
      {isLoading && <AbsoluteLoader style={styles.loader} />}
      <CardsListMap
        initialLocation={initialLocation}
        onChangeMapRegion={onChangeMapRegion}
        selectedMapCoords={selected?.place}
        styleButton={{ bottom: height, display: isLoading ? 'none' : 'flex' }}
      >
        {data.flatMap(({ id, name, places, prices }, index) =>
          places.map((place) => (
            <MapMarker
              key={`${id} ${place.lat} ${place.lng}`}
              place={place}
              name={name}
              prices={prices}
              isSelected={isSelected(place)}
              onPress={() => press(index, id, place)}
            />
          )),
        )}
      </CardsListMap>
      <View
        style={[styles.panel, { paddingBottom: bottom + 16 }]}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      >
        {isLoading || data.length > 0 ? (
          <SnapStrip
            ref={strip}
            data={data}
            keyOf={({ id }) => id}
            interval={cardWidth + 2 * GAP}
            onSwipe={swipe}
            renderItem={({ item }) => (
              <View style={[styles.card, { width: cardWidth }]}>
                <OptionalPart resetKey={item}>{renderCard(item)}</OptionalPart>
              </View>
            )}
          />
        ) : (
          <View style={styles.none}>
            <Text text={emptyText ?? i18n.t('texts.no_results_found_on_map')} size="sm" />
          </View>
        )}
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  loader: { top: 40 },
  panel: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  card: { marginHorizontal: GAP, paddingBottom: 17 },
  none: {
    marginHorizontal: 19,
    marginBottom: 15,
    padding: 16,
    borderRadius: 12,
    backgroundColor: colors.fillLight,
    ...softShadow(8),
  },
});
