import { type RouteProp, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { itemsOf } from '@/api/itemsOf';
import { useProductFrequentlyAskedQuestions } from '@/api/packages/useProductFrequentlyAskedQuestions';
import { toOptionalNumber } from '@/api/toOptionalNumber';
import type { RootRoutes } from '@/base/routes/RootRoutes';
import { useI18n } from '@/base/texts/useI18n';
import { VerticalList } from '@/catalogue/VerticalList';
import { Button } from '@/elements/Button';
import { refreshableListProps } from '@/elements/lists/infiniteListProps';
import { roundTop } from '@/elements/shapes';
import { softShadow } from '@/elements/softShadow';
import { colors } from '@/elements/theme';
import { useVisit } from '@/elements/visit/VisitProvider';
import { ListPage } from './ListPage';
import { FaqCard } from './questions/FaqCard';
import { useAskQuestionModal } from './questions/useAskQuestionModal';

/** All answered questions about a package, with a button to ask another. */
export const FaqModalScreen = () => {
  const { params } = useRoute<RouteProp<RootRoutes, 'faq_modal'>>();
  const { i18n } = useI18n();
  const { bottom } = useSafeAreaInsets();
  const packageId = toOptionalNumber(params?.id) ?? 0;
  const question = useAskQuestionModal(useVisit().close);
  const questions = useProductFrequentlyAskedQuestions(packageId);

  const { data, isPending, refetch } = questions;
  return (
    <ListPage name="faq" title="Q&A" ids={{ package_id: packageId }}>
      <View style={styles.list}>
        <VerticalList
          {...refreshableListProps(questions)}
          data={itemsOf(data?.pages)}
          isLoading={packageId > 0 && isPending}
          onRefresh={packageId > 0 ? () => refetch() : undefined}
          useListOffset={false}
          keyOf={({ id }) => id}
          renderItem={({ attributes }) => <FaqCard question={attributes} textSize="lg" style={styles.card} />}
        />
      </View>
      {packageId > 0 && (
        <View style={[styles.bar, { paddingBottom: bottom + 10 }]}>
          <Button text={i18n.t('texts.ask_question')} textSize="lg" onPress={() => question.ask(packageId)} />
          {question.modal}
        </View>
      )}
    </ListPage>
  );
};

const styles = StyleSheet.create({
  list: { flex: 1 },
  card: { marginHorizontal: 12, marginBottom: 8 },
  bar: {
    paddingTop: 10,
    paddingHorizontal: 14,
    ...roundTop(12),
    backgroundColor: colors.fillLight,
    ...softShadow(8, -1),
  },
});

export default FaqModalScreen;
