import { type ParamListBase, useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack';
import type { ComponentType, ReactElement } from 'react';
import { closePage } from '@/base/routes/navigation';
import { VisitProvider } from './visit/VisitProvider';

/** The parameters that name what a page is about; the others say how it is shown, or what was chosen on it. */
const ABOUT = ['id', 'category_tag', 'channel_url', 'coupon_id', 'location_id', 'order_item_step_id'];

const aboutOf = (params: object = {}) => ABOUT.map((name) => Reflect.get(params, name)).join(' ');

type PageProps = { reusesPage?: boolean; children: ReactElement };

const Page = ({ reusesPage = false, children }: PageProps) => {
  const { key, params } = useRoute();
  const { isFocused } = useNavigation();
  return (
    <VisitProvider
      // A link or a notice may ask the page in front for another record: nothing of the first one stays.
      key={reusesPage ? key : aboutOf(params)}
      isAway={!useIsFocused()}
      isFocused={isFocused}
      leave={() => closePage(key)}
    >
      {children}
    </VisitProvider>
  );
};

/** What every navigator says of its pages: they draw their own headers, and each is a visit. */
export const navigatorDefaults = {
  screenOptions: { headerShown: false },
  screenLayout: (props: PageProps) => <Page {...props} />,
};

type Screens<Params extends ParamListBase> = {
  [Name in keyof Params]: ComponentType<NativeStackScreenProps<Params, Name>>;
};

/**
 * A feature's pages, by the names of their routes. The first one is where it begins. With `isOne` a page that is asked for
 * another record goes on, and shows what it has until that is there.
 */
export const createFeatureStack = <Params extends ParamListBase>(
  screens: Screens<Params>,
  { isOne: reusesPage = false } = {},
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
