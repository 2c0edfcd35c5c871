import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { resetAuthSessionState, setAuthSessionState } from '@/api/session/authSession';
import { openRoute } from '@/base/routes/navigation';
import { Button } from '@/elements/Button';
import { CircleIcon } from '@/elements/CircleIcon';
import { IconButton } from '@/elements/IconButton';
import { navigatorDefaults } from '@/elements/navigatorDefaults';
import { Text } from '@/elements/Text';
import { ToolHeader } from '@/mini-app-shared/ToolHeader';
import { ToolPage } from '@/mini-app-shared/ToolPage';

const Stack = createNativeStackNavigator<{ tabs: undefined; drink_water_reminder: undefined }>();

const Home = () => (
  <View style={styles.page}>
    <Button text="Open the tool" onPress={() => openRoute('drink_water_reminder')} />
  </View>
);

const Glasses = ({ userId }: { userId: string }) => {
  const [glasses, setGlasses] = useState(0);
  return (
    <>
      <ToolHeader title="Drink Water Reminder">
        <IconButton aria-label="Settings">
          <CircleIcon name="settings" variant="transparent" buttonSize={27} iconSize={24} />
        </IconButton>
      </ToolHeader>
      <View style={styles.page}>
        <Text text={`${glasses} glasses of ${userId}`} />
        <Button text="One more" onPress={() => setGlasses(glasses + 1)} />
        <Button text="Mali signs in" onPress={() => setAuthSessionState({ id: 'Mali', isAuthorized: true })} />
        <Button text="Mali signs out" onPress={resetAuthSessionState} />
      </View>
    </>
  );
};

const Tool = () => <ToolPage tool="drink_water_reminder">{(userId) => <Glasses userId={userId} />}</ToolPage>;

/** The frame of a health tool. It opens as if by a link, without a page below it. */
export const HealthSection = () => (
  <Stack.Navigator initialRouteName="drink_water_reminder" {...navigatorDefaults}>
    <Stack.Screen name="tabs" component={Home} />
    <Stack.Screen name="drink_water_reminder" component={Tool} />
  </Stack.Navigator>
);

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', gap: 12, padding: 16 },
});
