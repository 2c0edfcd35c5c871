import { type RouteProp, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { itemsOf } from '@/api/itemsOf';
import { useProductFrequentlyAskedQuestions } from '@/api/packages/useProductFrequentlyAskedQuestions';
import { toOptionalNumber } from '@/api/toOptionalNumber';
import { useOneSignalPageValueTrigger } from '@/base/analytics/pageTriggers';
import { useScreenEvent } from '@/base/analytics/useScreenEvent';
import { closePage, goBack } from '@/base/routes/moves';
import type { RootRoutes } from '@/base/routes/RootRoutes';
import { useI18n } from '@/base/texts/useI18n';
import { VerticalList } from '@/catalogue/VerticalList';
import { PostHogScreenShot } from '@/device/capture/PostHogScreenShot';
import { Button } from '@/elements/Button';
import { nextPages } from '@/elements/lists/nextPages';
import { ModalHeader } from '@/elements/ModalHeader';
import { SafeAreaViewFixed } from '@/elements/SafeAreaViewFixed';
import { softShadow } from '@/elements/softShadow';
import { LightTheme } from '@/elements/theme';
import { FaqCard } from './questions/FaqCard';
import { useQuestion } from './questions/useQuestion';

/** All questions about a package that have an answer, and room for one more. */
export const FaqModalScreen = () => {
  const { key, params } = useRoute<RouteProp<RootRoutes, 'faq_modal'>>();
  const { i18n } = useI18n();
  const { bottom } = useSafeAreaInsets();
  const packageId = toOptionalNumber(params?.id) ?? 0;
  const question = useQuestion({ onAsked: () => closePage(key) });
  const questions = useProductFrequentlyAskedQuestions(packageId);
  useScreenEvent('faq');
  useOneSignalPageValueTrigger('faq');

  const { data, isPending, isRefetching, refetch } = questions;
  const more = nextPages(questions);
  return (
    <SafeAreaViewFixed edges={['top']} style={styles.page}>
      <ModalHeader title="Q&A" onPressClose={goBack} />
      <View style={styles.list}>
        <VerticalList
          {...more}
          data={itemsOf(data?.pages)}
          isLoading={packageId > 0 && isPending}
          isRefetching={more.isRefetching || isRefetching}
          onRefresh={packageId > 0 ? () => refetch() : undefined}
          useListOffset={false}
          keyOf={({ id }) => id}
          renderItem={({ attributes }) => <FaqCard question={attributes} textSize="lg" style={styles.card} />}
        />
      </View>
      {packageId > 0 && (
        <View style={[styles.bar, { paddingBottom: bottom + 10 }]}>
          <Button text={i18n.t('texts.ask_question')} textSize="lg" onPress={() => question.ask(packageId)} />
          {question.window}
        </View>
      )}
      <PostHogScreenShot properties={{ screen_name: 'faq', screen_type: 'faq', package_id: packageId }} />
    </SafeAreaViewFixed>
  );
};

const { fillPrimary, fillLight } = LightTheme.colors;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: fillPrimary },
  list: { flex: 1 },
  card: { marginHorizontal: 12, marginBottom: 8 },
  bar: {
    paddingTop: 10,
    paddingHorizontal: 14,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: fillLight,
    ...softShadow(8, -1),
  },
});

export default FaqModalScreen;
