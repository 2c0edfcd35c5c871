import { NavigationContainer } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { navigationRef } from '@/app/routes/moves';
import { ToastProvider } from '@/elements/ToastProvider';
import { LightTheme } from '@/elements/theme';
import { RootOfCountry } from './root/RootOfCountry';

export const AppNavigation = () => (
    <GestureHandlerRootView style={styles.fill}>
      <NavigationContainer ref={navigationRef} theme={LightTheme}>
        <SafeAreaProvider>
          <ToastProvider>
            <KeyboardProvider>
              <RootOfCountry />
            </KeyboardProvider>
          </ToastProvider>
        </SafeAreaProvider>
      </NavigationContainer>
    </GestureHandlerRootView>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
