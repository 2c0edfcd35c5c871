import { StyleSheet, View } from 'react-native';
import { goBack } from '@/base/routes/navigation';
import { HeaderNavigation } from '@/elements/HeaderNavigation';
import { moderateScale } from '@/elements/scaling';
import { SearchAndCartButtons } from '../SearchAndCartButtons';

type Props = { title?: string; isOverPicture?: boolean };

/** The header of a brand's or a branch's page. */
export const PlaceHeader = ({ title, isOverPicture = false }: Props) => (
  <HeaderNavigation
    onPressBack={goBack}
    text={title}
    backVariant={isOverPicture ? 'circled' : 'bare'}
    leftStyles={styles.title}
    centerStyles={styles.end}
  >
    <View style={styles.buttons}>
      <SearchAndCartButtons isOverPicture={isOverPicture} />
    </View>
  </HeaderNavigation>
);

const styles = StyleSheet.create({
  title: { flex: 1 },
  end: { flexGrow: 0 },
  buttons: { flexDirection: 'row', gap: moderateScale(12, 1) },
});
