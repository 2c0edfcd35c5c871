import { useIsFocused, useNavigationState } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/elements/theme';

type State = { index?: number; routes: { state?: unknown; params?: object }[] };

const activeTabColor = ({ routes: [tabs] }: State) => {
  const state = tabs?.state as State | undefined;
  const params = state?.index === undefined ? undefined : state.routes[state.index]?.params;
  return params && 'backgroundColor' in params ? params.backgroundColor : undefined;
};

/**
 * Paints the background in the colour from the current tab's parameters. The tabs are only rendered once they come into focus, as
 * rendering would also track them as seen.
 */
export const TabsBackground = ({ children }: { children: ReactNode }) => {
  const color = useNavigationState((state) => activeTabColor(state as State));
  const isFocused = useIsFocused();
  const [isSeen, setSeen] = useState(isFocused);
  if (isFocused && !isSeen) setSeen(true);
  return (
    <View style={[styles.fill, typeof color === 'string' && color !== '' && { backgroundColor: color }]}>
      {isSeen && children}
    </View>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1, backgroundColor: colors.fillPrimary } });
