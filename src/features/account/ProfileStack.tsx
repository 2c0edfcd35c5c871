import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ProfileStackParams } from '@/app/routes/params';
import { ComingSoonScreen } from '@/elements/placeholders/ComingSoonScreen';
import { ProfileSettingsScreen } from './settings/ProfileSettingsScreen';

const Stack = createNativeStackNavigator<ProfileStackParams>();

export const ProfileStack = () => (
  <Stack.Navigator initialRouteName="settings" screenOptions={{ headerShown: false }}>
    <Stack.Screen name="settings" component={ProfileSettingsScreen} />
    <Stack.Screen name="information" component={ComingSoonScreen} />
  </Stack.Navigator>
);

export default ProfileStack;
