import { type ParamListBase, useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack';
import type { ComponentType, ReactElement } from 'react';
import { closePage } from '@/base/routes/moves';
import { Place } from './visit/Place';

const Page = ({ children }: { children: ReactElement }) => {
  const { key } = useRoute();
  const { isFocused } = useNavigation();
  return (
    <Place isAway={!useIsFocused()} isFocused={isFocused} leave={() => closePage(key)}>
      {children}
    </Place>
  );
};

/** What every navigator says of its pages: they draw their own headers, and each is a visit. */
export const eachPage = {
  screenOptions: { headerShown: false },
  screenLayout: (props: { children: ReactElement }) => <Page {...props} />,
};

type Screens<Params extends ParamListBase> = {
  [Name in keyof Params]: ComponentType<NativeStackScreenProps<Params, Name>>;
};

/** A feature's pages, by the names of their routes. The first one is where it begins. */
export const stackOf = <Params extends ParamListBase>(screens: Screens<Params>) => {
  const Stack = createNativeStackNavigator();
  return () => (
    <Stack.Navigator {...eachPage}>
      {Object.entries(screens).map(([name, component]) => (
        <Stack.Screen key={name} name={name} component={component as ComponentType<object>} />
      ))}
    </Stack.Navigator>
  );
};
