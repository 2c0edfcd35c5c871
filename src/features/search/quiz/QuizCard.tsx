import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { QuizResponseSchema } from '@/api/quiz/schemas';
import { DEVICE_WIDTH } from '@/base/config';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Heading } from '@/elements/Heading';
import { ScrollView } from '@/elements/ScrollView';
import { moderateScale } from '@/elements/scaling';
import { roundTop } from '@/elements/shapes';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { pausePresses } from '@/platform/gestures/pressPause';
import { QuizCloud } from './pictures/QuizCloud';
import { QuizPicture } from './pictures/QuizPicture';
import { QuizListItem } from './QuizListItem';
import { QuizStepInput } from './questions/QuizStepInput';
import { RisingView } from './RisingView';
import type { QuizWizard } from './wizard/useQuizWizard';

type Props = { definition: QuizResponseSchema['data']; wizard: QuizWizard };

const OPENING_MS = 220;

/** The quizzes to choose from, then the questions of the chosen one. */
export const QuizCard = ({ definition, wizard }: Props) => {
  const { i18n } = useI18n();
  const { bottom } = useSafeAreaInsets();
  const { quiz, question, count, step } = wizard;
  const page = `${quiz?.quiz_type} ${question?.key}`;

  // The next question has its options in the same places: a second tap must not choose one.
  useLayoutEffect(() => pausePresses(OPENING_MS), [page]);

  if (quiz && !question) return null;
  const isLocation = question?.type === 'location';
  const ownHeading = i18n.t(isLocation ? 'texts.quiz_location_heading' : 'texts.quiz_question_heading');
  const heading = question ? question.title || ownHeading : definition.title || i18n.t('texts.quiz_heading');
  const subheading = question?.text || quiz?.description || definition.description;

  return (
    <View style={styles.room}>
      <View style={styles.cloud}>
        <QuizCloud width={CLOUD_WIDTH} height={CLOUD_HEIGHT} />
      </View>
      <View style={styles.card}>
        <RisingView key={page} from={10} duration={OPENING_MS} style={styles.content}>
          <Heading text={heading} weight="bold" textAlign="center" />
          {subheading && <Text text={subheading} size="sm" variant="secondary" textAlign="center" />}
          {question && (
            <Text
              text={i18n.t('texts.step_one_of', { start: step + 1, end: count })}
              size="sm"
              weight="medium"
              variant="brand"
              textAlign="center"
            />
          )}
          <ScrollView
            showsVerticalScrollIndicator={false}
            style={styles.scroll}
            contentContainerStyle={[styles.body, { paddingBottom: bottom + (question ? 16 : 24) }]}
          >
            {question ? (
              <QuizStepInput
                question={question}
                answer={wizard.answers[question.key]}
                isRefused={wizard.unansweredKey === question.key}
                onAnswer={(answer) => wizard.answer(question.key, answer)}
              />
            ) : (
              definition.quiz.map((item, index) => (
                <RisingView key={item.quiz_type} index={index}>
                  <QuizListItem item={item} onPress={() => wizard.choose(item.quiz_type)} />
                </RisingView>
              ))
            )}
          </ScrollView>
        </RisingView>
        {question && (
          <View style={[styles.footer, { paddingBottom: bottom + 12 }]}>
            <Button
              text={i18n.t('buttons.next_question')}
              size="lg"
              textSize="lg"
              loading={wizard.isSubmitting}
              onPress={wizard.next}
            />
          </View>
        )}
      </View>
      <View pointerEvents="none" style={styles.picture}>
        <RisingView from={0} fromScale={0.72} duration={240}>
          <QuizPicture size={PICTURE} quizType={quiz?.quiz_type} isLocation={isLocation} />
        </RisingView>
      </View>
    </View>
  );
};

const PICTURE = moderateScale(114);
/** How far the picture rises above the card. */
const OVER = PICTURE / 2 + 14;
const CLOUD_WIDTH = DEVICE_WIDTH * 0.72;
const CLOUD_HEIGHT = CLOUD_WIDTH / 4.8;

const styles = StyleSheet.create({
  room: { flex: 1, paddingTop: OVER },
  cloud: { position: 'absolute', top: OVER - CLOUD_HEIGHT + 1, alignSelf: 'center' },
  card: { flex: 1, paddingTop: PICTURE - OVER + 8, ...roundTop(24), backgroundColor: colors.fillPrimary },
  picture: { position: 'absolute', top: 0, alignSelf: 'center' },
  content: { flex: 1, gap: 4, paddingHorizontal: 18 },
  // Leaves room for the shadows at the sides of the cards.
  scroll: { flex: 1, marginHorizontal: -18 },
  body: { gap: 10, paddingHorizontal: 18, paddingTop: 12 },
  footer: { paddingHorizontal: 18, paddingTop: 8 },
});
