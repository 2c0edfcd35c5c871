import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ProfileStackParams } from '@/base/routes/params';
import { eachPage } from '@/elements/eachPage';
import { ProfileInformationScreen } from './information/ProfileInformationScreen';
import { ProfileSettingsScreen } from './settings/ProfileSettingsScreen';

const Stack = createNativeStackNavigator<ProfileStackParams>();

export const ProfileStack = () => (
  <Stack.Navigator initialRouteName="settings" {...eachPage}>
    <Stack.Screen name="settings" component={ProfileSettingsScreen} />
    <Stack.Screen name="information" component={ProfileInformationScreen} />
  </Stack.Navigator>
);

export default ProfileStack;
