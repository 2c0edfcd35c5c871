import { Pressable, StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { dimWhenPressed } from '@/elements/dimWhenPressed';
import { Icon } from '@/elements/Icon';
import { IconButton } from '@/elements/IconButton';
import { MarkedText } from '@/elements/MarkedText';
import { SafeAreaViewFixed } from '@/elements/SafeAreaViewFixed';
import { ScrollView } from '@/elements/ScrollView';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { WhenLoaded } from '@/elements/WhenLoaded';
import { SlidingWindow } from '@/elements/windows/SlidingWindow';
import type { PlaceSuggestion } from '../answers';
import { usePlacesAutocomplete } from '../places/usePlacesAutocomplete';
import { PlaceField } from './PlaceField';
import { useDebouncedValue } from './useDebouncedValue';

type Props = {
  isOpen: boolean;
  text: string;
  onChangeText: (text: string) => void;
  onPick: (place: PlaceSuggestion) => void;
  onClose: () => void;
};

const SEARCH_DELAY_MS = 500;

/** A full-screen window to search for a place by its name. */
export const PlaceSearch = ({ isOpen, text, onChangeText, onPick, onClose }: Props) => {
  const { i18n } = useI18n();
  const input = useDebouncedValue(text, text === '' ? 0 : SEARCH_DELAY_MS);
  const places = usePlacesAutocomplete(input, isOpen);

  return (
    <SlidingWindow visible={isOpen} onClose={onClose} style={styles.window}>
      <SafeAreaViewFixed edges={['top', 'bottom']} style={styles.window}>
        <View style={styles.head}>
          <IconButton style={styles.back} onPress={onClose}>
            <Icon name="arrowLeft" size={19} />
          </IconButton>
          <PlaceField text={text} onChangeText={onChangeText} />
        </View>
        {input !== '' && (
          <WhenLoaded query={places}>
            {(found) => (
              <ScrollView>
                {found.length === 0 && (
                  <Text text={i18n.t('texts.no_places_found')} variant="secondary" style={styles.none} />
                )}
                {found.map((place) => (
                  <Pressable
                    key={place.placeId}
                    role="button"
                    style={dimWhenPressed(styles.row)}
                    onPress={() => onPick(place)}
                  >
                    <Icon name="markerOutlined" variant="secondary" />
                    <MarkedText text={place.description} typed={input} weight="medium" style={styles.name} />
                  </Pressable>
                ))}
              </ScrollView>
            )}
          </WhenLoaded>
        )}
      </SafeAreaViewFixed>
    </SlidingWindow>
  );
};

const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: colors.fillLight },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingLeft: 14, paddingRight: 18, paddingVertical: 8 },
  back: { width: 30, height: 32 },
  none: { paddingHorizontal: 18, paddingVertical: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 18, paddingVertical: 12 },
  name: { flex: 1 },
});
