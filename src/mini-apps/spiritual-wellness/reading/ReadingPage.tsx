import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useI18n } from '@/base/texts/useI18n';
import { Heading } from '@/elements/Heading';
import { colors } from '@/elements/theme';
import { ToolIllustration } from '@/mini-app-shared/ToolIllustration';
import { getPictureUrl } from '../pictures';
import { SpiritualWellnessFooterButton } from '../SpiritualWellnessFooterButton';
import { SpiritualWellnessHeaderNavigation } from '../SpiritualWellnessHeaderNavigation';
import { SectionTabBar } from './SectionTabBar';
import { type SharedReading, useShareReading } from './useShareReading';
import { useTabScrolling } from './useTabScrolling';

export type ReadingSection = {
  key: string;
  /** The text on the tab. It is also the heading if there is no `title`. */
  label: string;
  title?: string;
  picture: string;
  /** `null` if the reading has no such section. Its tab is still shown. */
  content: ReactNode;
};

type Props = {
  title: string;
  picture: string;
  sections: ReadingSection[];
  shared: SharedReading;
};

/** A finished reading: one long page with a tab for each section, and buttons to share it. */
export const ReadingPage = ({ title, picture, sections, shared }: Props) => {
  const { t } = useI18n('spiritual_wellness');
  const { shareFrom, isSharing } = useShareReading(shared);
  const missing = new Set(sections.filter(({ content }) => content === null).map(({ key }) => key));
  const {
    activeTab,
    scrollViewRef,
    tabScrollViewRef,
    scrollToSection,
    handleScroll,
    handleTabLayout,
    handleSectionLayout,
  } = useTabScrolling(sections, missing);

  return (
    <View style={styles.page}>
      <SpiritualWellnessHeaderNavigation
        title={title}
        picture={getPictureUrl(picture)}
        onPressShare={shareFrom('icon')}
        isSharing={isSharing}
      />
      <SectionTabBar
        tabs={sections}
        activeTab={activeTab}
        onTabPress={scrollToSection}
        onTabLayout={handleTabLayout}
        scrollViewRef={tabScrollViewRef}
      />
      <Animated.ScrollView
        ref={scrollViewRef}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={handleScroll}
        contentContainerStyle={{ paddingBottom: 24 }}
      >
        {sections.map((section, index) => (
          <View
            key={section.key}
            onLayout={({ nativeEvent }) => handleSectionLayout(section.key, nativeEvent.layout.height)}
          >
            {section.content !== null && (
              <View style={styles.section}>
                <ToolIllustration source={getPictureUrl(section.picture)} size={96} style={styles.picture} />
                <Heading text={section.title ?? section.label} size="xxl" textAlign="center" />
                {section.content}
              </View>
            )}
            {index < sections.length - 1 && <View style={styles.band} />}
          </View>
        ))}
      </Animated.ScrollView>
      <SpiritualWellnessFooterButton
        text={t(`tarot.report.${isSharing ? 'creating_link' : 'share_reading'}`)}
        onPress={shareFrom('button')}
        isLoading={isSharing}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.fillLight },
  section: { gap: 16, padding: 20 },
  picture: { alignSelf: 'center' },
  band: { height: 8, backgroundColor: colors.borderSpiritualWellness },
});
