import { brandOf } from '../world/catalogue/lookup';
import { QUIZ_PREFERENCES, quizzes, SOCIAL_SECURITY_BRANDS } from '../world/catalogue/quiz';
import { text } from '../world/LocalText';
import { requireFound } from './ApiError';
import { brandGroups } from './cards/brandGroups';
import type { Handlers } from './handlers';

export const quizHandlers: Handlers = {
  getDentalQuiz: ({ view }) => ({
    data: {
      title: view.text(text('Find your dentist', 'หาหมอฟันที่ใช่', 'Temukan dokter gigi Anda')),
      description: view.text(text('What is it about?', 'วันนี้อยากทำอะไร', 'Mau melakukan apa?')),
      quiz: quizzes.map(({ type, title, description, questions }) => ({
        quiz_type: type,
        title: view.text(title),
        description: view.text(description),
        questions: questions.map((question) => ({
          key: question.key,
          ...(question.title && { title: view.text(question.title) }),
          text: view.text(question.text),
          type: question.type,
          required: question.isRequired ?? false,
          ...(question.options && {
            options: question.options.map(({ value, label }) => ({ value, label: view.text(label) })),
          }),
          ...(question.after && {
            dependencies: [{ field: question.after.key, value: question.after.value, operator: 'equals' as const }],
          }),
        })),
      })),
    },
  }),

  getQuizSearchBrands: ({ queries, sent, view, world }) => {
    const { tagId } = requireFound(
      quizzes.find(({ type }) => type === queries.quiz_type),
      'Quiz',
    );
    const preferences = Object.entries(QUIZ_PREFERENCES).filter(([name]) => sent.get(name) === 'true');
    const fitting = world.catalogue.packages.filter((pkg) => {
      const { id, optionIds } = brandOf(world, pkg);
      return (
        pkg.tagId === tagId &&
        (!queries.sso || SOCIAL_SECURITY_BRANDS.includes(id)) &&
        preferences.every(([, optionId]) => optionIds.includes(optionId))
      );
    });
    const { data } = brandGroups(view, fitting, {
      price_lte: queries.budget,
      sort: 'distance',
      page: queries.page,
    });
    return { data, meta: null };
  },
};
