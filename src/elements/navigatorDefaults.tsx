import { type ParamListBase, useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack';
import type { ComponentType, ReactElement } from 'react';
import { closePage } from '@/base/routes/navigation';
import { VisitProvider } from './visit/VisitProvider';

/** Parameters that name the page's record. The others say how it is shown, or what was chosen on the page. */
const RECORD_PARAMS = ['id', 'category_tag', 'channel_url', 'coupon_id', 'location_id', 'order_item_step_id'];

const recordKeyOf = (params: object = {}) => RECORD_PARAMS.map((name) => Reflect.get(params, name)).join(' ');

type PageProps = { reusesPage?: boolean; children: ReactElement };

const Page = ({ reusesPage = false, children }: PageProps) => {
  const { key, params } = useRoute();
  const { isFocused } = useNavigation();
  return (
    <VisitProvider
      // A link or notification may ask the current page for another record: nothing of the first one must stay.
      key={reusesPage ? key : recordKeyOf(params)}
      isAway={!useIsFocused()}
      isFocused={isFocused}
      leave={() => closePage(key)}
    >
      {children}
    </VisitProvider>
  );
};

/** Options of every navigator: pages draw their own headers, and each page is a visit. */
export const navigatorDefaults = {
  screenOptions: { headerShown: false },
  screenLayout: (props: PageProps) => <Page {...props} />,
};

type Screens<Params extends ParamListBase> = {
  [Name in keyof Params]: ComponentType<NativeStackScreenProps<Params, Name>>;
};

/**
 * A feature's pages by route name, the start page first. With `reusesPage`, a page that is asked for another record isn't
 * mounted anew: it shows the old record until the new one is loaded.
 */
export const createFeatureStack = <Params extends ParamListBase>(
  screens: Screens<Params>,
  { reusesPage = false } = {},
) => {
  const Stack = createNativeStackNavigator();
  return () => (
    <Stack.Navigator
      {...navigatorDefaults}
      screenLayout={({ children }) => <Page reusesPage={reusesPage}>{children}</Page>}
    >
      {Object.entries(screens).map(([name, component]) => (
        <Stack.Screen key={name} name={name} component={component as ComponentType<object>} />
      ))}
    </Stack.Navigator>
  );
};
