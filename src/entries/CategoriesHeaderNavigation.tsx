import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { openRoute } from '@/base/routes/navigation';
import type { CategoryStackParams } from '@/base/routes/params';
import { preloadRoute } from '@/base/routes/preloadRoute';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { CircleIcon } from '@/elements/CircleIcon';
import { HeaderNavigation } from '@/elements/HeaderNavigation';
import { Icon } from '@/elements/Icon';
import { IconButton } from '@/elements/IconButton';
import { moderateScale } from '@/elements/scaling';
import { pausePresses } from '@/platform/gestures/pressPause';
import { CartBadge } from './CartBadge';
import { MapPicture } from './drawings/MapPicture';
import { useNavigateToCart } from './useNavigateToCart';

type ViewMode = 'list' | 'map';

type Props = {
  onPressBack?: () => void;
  text?: string;
  /** How the page shows its category. If given, there is a button for the other view. */
  view?: ViewMode;
  style?: StyleProp<ViewStyle>;
  buttonStyles?: StyleProp<ViewStyle>;
};

/** Switches between the list and the map, which is a parameter of the page's route. */
const ViewSwitch = ({ view }: { view: ViewMode }) => {
  const { i18n } = useI18n();
  const navigation = useNavigation<NavigationProp<CategoryStackParams, 'details'>>();
  const isList = view === 'list';
  return (
    <Button
      text={i18n.t(isList ? 'buttons.map' : 'buttons.list')}
      variant="light"
      textSize="sm"
      fullWidth={false}
      compactHorizontal
      before={isList ? <MapPicture size={28} /> : <Icon name="listView" size={19} variant="brand" />}
      style={[styles.toggle, isList ? styles.toMap : styles.toList]}
      styleContainer={styles.parts}
      onPress={() => {
        // The button back to this view appears in the same place: a second tap must not press it.
        pausePresses();
        navigation.setParams({ view: isList ? 'map' : 'list' });
      }}
    />
  );
};

/** The header of the categories' tab, and of each category's page. */
export const CategoriesHeaderNavigation = ({ onPressBack, text, view, style, buttonStyles }: Props) => {
  const { i18n } = useI18n();
  const cart = useNavigateToCart();
  const look = onPressBack
    ? ({ variant: 'transparent', iconVariant: 'primary' } as const)
    : ({ variant: 'glassDark', iconVariant: 'light' } as const);
  return (
    <HeaderNavigation
      onPressBack={onPressBack}
      text={text || i18n.t('texts.all_categories')}
      style={style}
      leftStyles={styles.title}
      centerStyles={styles.end}
    >
      <View style={[styles.buttons, buttonStyles]}>
        <IconButton
          onPressIn={() => preloadRoute('search')}
          onPress={() => openRoute('search', { screen: 'input', params: { focus: true } })}
        >
          <CircleIcon name="search" buttonSize={31} iconSize={onPressBack ? 21 : 16} {...look} />
        </IconButton>
        <IconButton onPressIn={() => preloadRoute('cart')} onPress={cart.onPress}>
          <CircleIcon name="cart" buttonSize={31} iconSize={onPressBack ? 22 : 16} {...look} />
          <CartBadge />
        </IconButton>
        {view && <ViewSwitch view={view} />}
      </View>
    </HeaderNavigation>
  );
};

const styles = StyleSheet.create({
  title: { flex: 1 },
  end: { flexGrow: 0 },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(6, 1) },
  toggle: { height: 36, minWidth: 70, paddingRight: 8, paddingVertical: 4 },
  toMap: { paddingLeft: 4 },
  toList: { paddingLeft: 10 },
  parts: { gap: 4 },
});
