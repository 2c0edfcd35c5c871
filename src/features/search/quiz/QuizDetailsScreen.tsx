import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet } from 'react-native';
import { toOptionalNumber } from '@/api/toOptionalNumber';
import { useOneSignalPageValueTrigger } from '@/base/analytics/usePageTriggers';
import { useScreenEvent } from '@/base/analytics/useScreenEvent';
import { goBack } from '@/base/routes/navigation';
import type { QuizStackParams } from '@/base/routes/params';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { HeaderNavigation } from '@/elements/HeaderNavigation';
import { NoContentPlaceholder } from '@/elements/placeholders/NoContentPlaceholder';
import { SafeAreaViewFixed } from '@/elements/SafeAreaViewFixed';
import { Text } from '@/elements/Text';
import { useVisit } from '@/elements/visit/VisitProvider';
import { WhenLoaded } from '@/elements/WhenLoaded';
import { useQuiz } from './api/useQuiz';
import { CategoryButton } from './CategoryButton';
import { QuizBg } from './pictures/QuizBg';
import { QuizCard } from './QuizCard';
import { useQuizWizard } from './wizard/useQuizWizard';

/** Only the dental category has a quiz, so links to the quiz leave the category out. */
const DENTAL = 'dental-clinics';

/** A few questions that lead to matching clinics. */
export const QuizDetailsScreen = ({ route, navigation }: NativeStackScreenProps<QuizStackParams, 'details'>) => {
  const { i18n } = useI18n();
  const visit = useVisit();
  const { slug, category_id } = route.params ?? {};
  const categoryId = toOptionalNumber(category_id);
  const query = useQuiz(i18n.locale);
  const { data: definition } = query.data ?? {};
  const quizzes = (definition?.quiz ?? []).filter(({ questions }) => questions);
  const wizard = useQuizWizard({
    quizzes,
    slug: slug || DENTAL,
    isHere: visit.isInFront,
    onSubmit: (quiz_type, answers) => navigation.push('result', { answers, category_id: categoryId, quiz_type }),
    onLeave: goBack,
  });
  useScreenEvent('quiz_details', { category_id: categoryId });
  useOneSignalPageValueTrigger('quiz_details');

  const tryAgain = (
    <NoContentPlaceholder useTitle={false} description={i18n.t('texts.error_please_try_again')}>
      <Button text={i18n.t('buttons.try_again')} size="lg" textSize="lg" onPress={() => query.refetch()} />
    </NoContentPlaceholder>
  );
  return (
    <SafeAreaViewFixed edges={['top']} style={styles.page}>
      <QuizBg />
      <HeaderNavigation onPressBack={wizard.back} centerStyles={styles.end}>
        {!wizard.quiz && <CategoryButton text={i18n.t('buttons.skip_view_list')} categoryId={categoryId} />}
      </HeaderNavigation>
      <WhenLoaded query={query} frame={(waiting) => (query.isError ? tryAgain : waiting)}>
        {() =>
          quizzes.length > 0 ? (
            <QuizCard definition={{ ...definition, quiz: quizzes }} wizard={wizard} />
          ) : (
            <Text text={i18n.t('texts.no_data')} textAlign="center" style={styles.empty} />
          )
        }
      </WhenLoaded>
    </SafeAreaViewFixed>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 }, end: { alignItems: 'flex-end' }, empty: { padding: 24 } });
