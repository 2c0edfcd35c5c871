import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';
import type { SearchStackParams } from '@/base/routes/params';
import { useI18n } from '@/base/texts/useI18n';
import { dimWhenPressed } from '@/elements/dimWhenPressed';
import { Icon } from '@/elements/Icon';
import { IconButton } from '@/elements/IconButton';
import { TextField } from '@/elements/inputs/TextField';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { MapPicture } from '@/entries/drawings/MapPicture';

/** Switches between the list and the map. The choice is a parameter of the route. */
const ViewSwitch = ({ isList }: { isList: boolean }) => {
  const { i18n } = useI18n();
  const navigation = useNavigation<NavigationProp<SearchStackParams, 'result'>>();
  return (
    <IconButton
      style={styles.switch}
      styleContainer={styles.parts}
      onPress={() => navigation.setParams({ view: isList ? 'map' : 'list' })}
    >
      <View style={styles.picture} aria-hidden>
        {isList ? <MapPicture size={moderateScale(28)} /> : <Icon name="listView" size={19} variant="brand" />}
      </View>
      <Text text={i18n.t(isList ? 'buttons.map' : 'buttons.list')} size="xss" weight="medium" />
    </IconButton>
  );
};

type Props = { text: string; view: string; onPress: () => void };

/** The text of the search. A press leads back to the input page. */
export const SearchedField = ({ text, view, onPress }: Props) => {
  const { i18n } = useI18n();
  return (
    <View style={styles.row}>
      <View style={styles.field}>
        <View aria-hidden pointerEvents="none">
          <TextField value={text} readable tabIndex={-1} />
        </View>
        <Pressable
          role="searchbox"
          aria-label={text || i18n.t('buttons.search')}
          style={dimWhenPressed(StyleSheet.absoluteFill)}
          onPress={onPress}
        />
      </View>
      {(view === 'list' || view === 'map') && <ViewSwitch isList={view === 'list'} />}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  field: { flex: 1 },
  switch: { width: moderateScale(34), height: moderateScale(36), marginLeft: 10 },
  parts: { flexDirection: 'column', gap: 0 },
  picture: { height: moderateScale(24), justifyContent: 'center' },
});
