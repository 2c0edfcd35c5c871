import { NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { queryClient } from '@/api/queryClient';
import { navigationRef } from '@/base/routes/navigation';
import { LANGUAGES, languageOf } from '@/base/texts/languages';
import { createLookup } from '@/base/texts/lookup';
import { I18nContext } from '@/base/texts/useI18n';
import { ScrollView } from '@/elements/ScrollView';
import { Text } from '@/elements/Text';
import { colors, LightTheme } from '@/elements/theme';
import { ToastProvider } from '@/elements/toast/ToastProvider';
import { registerFonts } from '@/platform/fonts/registerFonts';
import { sections } from './sections';

registerFonts();

const address = new URLSearchParams(globalThis.location?.search);

/** The elements of the design system, live: /kit?section=buttons&lang=th */
export const KitPage = () => {
  const [lang, setLang] = useState(languageOf(address.get('lang') ?? undefined));
  const [name, setName] = useState(address.get('section') ?? 'buttons');
  const { Section, fills = false } = sections[name] ?? sections.buttons;

  const go = (place: { section?: string; lang?: string }) => {
    const next = new URLSearchParams({ section: name, lang, ...place });
    globalThis.history.replaceState(null, '', `?${next}`);
    setName(next.get('section') ?? name);
    setLang(languageOf(next.get('lang') ?? undefined));
  };

  return (
    <I18nContext value={{ currentLang: lang, i18n: createLookup(lang), changeLanguage: async () => {} }}>
      <QueryClientProvider client={queryClient}>
        <GestureHandlerRootView style={styles.page}>
          <NavigationContainer ref={navigationRef} theme={LightTheme}>
            <SafeAreaProvider>
              <ToastProvider>
                <View style={styles.bar}>
                  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.tabs}>
                    {Object.keys(sections).map((section) => (
                      <Pressable key={section} role="link" onPress={() => go({ section })}>
                        <Text
                          text={section}
                          size="sm"
                          weight={section === name ? 'bold' : 'regular'}
                          variant={section === name ? 'brand' : 'weak'}
                        />
                      </Pressable>
                    ))}
                  </ScrollView>
                  {LANGUAGES.map((code) => (
                    <Pressable key={code} role="link" onPress={() => go({ lang: code })}>
                      <Text text={code} size="sm" variant={code === lang ? 'brand' : 'secondary'} />
                    </Pressable>
                  ))}
                </View>
                {fills ? (
                  <Section />
                ) : (
                  <ScrollView contentContainerStyle={styles.section}>
                    <Section />
                  </ScrollView>
                )}
              </ToastProvider>
            </SafeAreaProvider>
          </NavigationContainer>
        </GestureHandlerRootView>
      </QueryClientProvider>
    </I18nContext>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.background },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    height: 40,
    paddingRight: 12,
    backgroundColor: colors.fillLight,
    borderBottomWidth: 1,
    borderColor: colors.borderDefault,
  },
  tabs: { alignItems: 'center', gap: 14, paddingHorizontal: 12 },
  section: { padding: 16, paddingBottom: 60, gap: 20 },
});
