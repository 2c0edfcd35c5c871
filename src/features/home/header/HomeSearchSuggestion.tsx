/*
 * Draws the home page's search field, which shows one suggested name at a time beside a search
 * button. The only state of the component is the counter `turn`; the index and the name on show
 * are derived from it on each render. Pressing the field opens the search input with the name as
 * its placeholder, while the button opens the results for that name. Either way the route is
 * opened first and the counter moves on shortly after, which makes the ticker slide.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, Pressable, StyleSheet, View } from 'react-native';
import type { SearchSuggestionDiscovery } from '@/api/search/schemas';
import { openRoute } from '@/base/routes/navigation';
import { preloadRoute } from '@/base/routes/preloadRoute';
import { useI18n } from '@/base/texts/useI18n';
import { BrandGradient } from '@/elements/BrandGradient';
import { Button } from '@/elements/Button';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { USE_NATIVE_DRIVER } from '@/platform/motion/nativeDriver';

const HEIGHT = moderateScale(36);
const SLIDE_MS = 350;
/** By then the search page covers this one: nobody sees the suggestion change. */
const NEXT_DELAY_MS = 50;

/** Shows one suggestion at a time, and slides to the next. */
const Ticker = ({ names, index }: { names: string[]; index: number }) => {
  // The initializer runs once, so the same animated value lives through all renders and each slide
  // starts from where the strip stands.
  const [shift] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // The whole strip of names moves up by one HEIGHT per step: index 2 ends at -2 * HEIGHT. From
    // the last name back to index 0 it slides down over all names in between.
    Animated.timing(shift, {
      toValue: -index * HEIGHT,
      duration: SLIDE_MS,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: USE_NATIVE_DRIVER,
    }).start();
  }, [shift, index]);
  return (
    <View style={styles.ticker}>
      <Animated.View style={{ transform: [{ translateY: shift }] }}>
        {names.map((name, place) => (
          <View key={place} style={styles.name} aria-hidden={place !== index}>
            <Text text={name} variant="secondary" numberOfLines={1} />
          </View>
        ))}
      </Animated.View>
    </View>
  );
};

export const HomeSearchSuggestion = ({ suggestions }: { suggestions: SearchSuggestionDiscovery[] }) => {
  const { i18n } = useI18n();
  const [turn, setTurn] = useState(0);
  // `flatMap` drops missing and empty names, since an empty array adds nothing. The index
  // therefore counts the remaining names, not the suggestions.
  const names = suggestions.flatMap(({ name }) => name || []);
  // After a refresh there may be fewer suggestions.
  const index = turn % Math.max(1, names.length);
  // With 3 names, turn 3 wraps to index 0. With none, the divisor is 1 instead of 0, so the index
  // is 0 rather than NaN and the name is `undefined`.
  const name = names[index];

  // Counts on from the wrapped index, not from `turn`, so the counter stays small. Two presses
  // before the next render both set the same value and move only one step.
  const next = () => setTimeout(() => setTurn(index + 1), NEXT_DELAY_MS);
  const type = () => {
    const params = name === undefined ? { text: '' } : { text: '', focus: true, placeholder: name };
    openRoute('search', { screen: 'input', params });
    if (name !== undefined) next();
  };
  const search = () => {
    // Without a name there is nothing to search for, so the button acts like the field and opens
    // the empty input.
    if (name === undefined) return type();
    openRoute('search', { screen: 'result', params: { text: name, backToPrevScreen: true } });
    next();
  };

  return (
    <View style={styles.field}>
      <BrandGradient style={[StyleSheet.absoluteFill, styles.round]} />
      <Pressable
        role="searchbox"
        aria-label={name ?? i18n.t('buttons.search')}
        style={[styles.round, styles.inside]}
        onPressIn={() => preloadRoute('search')}
        onPress={type}
      >
        <Ticker names={names} index={index} />
      </Pressable>
      <Button
        text={i18n.t('buttons.search')}
        fullWidth={false}
        compactVertical
        style={styles.button}
        to="search"
        onPress={search}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  field: {
    height: HEIGHT,
    marginHorizontal: 12,
    marginBottom: 12,
    padding: 1,
    borderRadius: 20,
    boxShadow: '0px 2px 8px rgba(51, 139, 255, 0.25)',
  },
  round: { borderRadius: 20 },
  inside: { flex: 1, justifyContent: 'center', backgroundColor: colors.fillLight },
  ticker: { height: HEIGHT - 2, marginLeft: 10, marginRight: 110, overflow: 'hidden' },
  name: { height: HEIGHT, justifyContent: 'center' },
  button: { position: 'absolute', top: 2, right: 2, bottom: 2, minWidth: 74 },
});
