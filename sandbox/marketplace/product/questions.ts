/*
 * Shows the answered questions about a package and accepts new ones. A new question gets its
 * standard answer at once, but with a later answer time, and questionsAbout hides it until the
 * world's clock reaches that time. No timer is needed for this.
 */
import type { Package, Question } from '../../world/catalogue/types';
import { text } from '../../world/LocalText';
import type { World } from '../../world/world';
import { ApiError } from '../ApiError';
import type { Handlers } from '../handlers';
import { pageOf } from '../paging';
import type { View } from '../view';
import { requirePackage } from './requirePackage';

/**
 * Used by the product page and the question list, so a question looks the same in both.
 */
export const questionCard = (view: View, { id, text: question, answer, user, createdAt, answeredAt }: Question) => ({
  id: String(id),
  type: 'frequently_asked_question',
  attributes: {
    text: view.text(question),
    created_at: view.date(createdAt),
    user,
    answer: { text: view.text(answer), created_at: view.date(answeredAt) },
  },
});

/** Questions about the package that have been answered by now, the newest first. */
export const questionsAbout = ({ catalogue, clock }: World, { id }: Package) =>
  catalogue.questions
    .filter(({ packageId, answeredAt }) => packageId === id && answeredAt <= clock.now())
    .sort((a, b) => b.createdAt.getTime() - a.createdAt.getTime());

/** Like the real shop, refuses questions with a URL or a phone number. */
const isAdvertising = (question: string) => /https?:|www\.|(\d[ -]?){9}/i.test(question);

/**
 * A question asked at 12:00:00 shows up from 12:00:30 on.
 */
const ANSWER_TAKES_MS = 30_000;

const ANSWER = text(
  'Thank you for asking. The clinic tells you before your visit.',
  'ขอบคุณสำหรับคำถามค่ะ คลินิกจะแจ้งให้ทราบก่อนวันนัด',
  'Terima kasih. Klinik akan memberi tahu sebelum kunjungan.',
);

/**
 * The pattern in isAdvertising takes nine digits, each with at most one space or hyphen after it,
 * as a phone number: "081-234-5678" is refused, "room 12, 1500 baht" is not.
 */
export const questionHandlers: Handlers = {
  getProductFrequentlyAskedQuestions: ({ params, queries, view, world }) => {
    const { items, next_page } = pageOf(questionsAbout(world, requirePackage(world, params.id)), queries.page, 4);
    return { data: items.map((question) => questionCard(view, question)), meta: { next_page } };
  },
  askQuestion: ({ params, queries, world, now, user }) => {
    const { id: packageId } = requirePackage(world, params.id);
    // Trimming comes first, so a question of nothing but spaces counts as empty.
    const question = queries.text.trim();
    if (!question) throw new ApiError(422, 'Please write your question first.');
    if (isAdvertising(question)) throw new ApiError(422, 'Please ask without a link or a phone number.');
    const { questions } = world.catalogue;
    // The id grows with the list: with 40 questions the new one gets 1000040 and the next 1000041.
    // This stays unique only if questions are never removed. Asking works without a user, and the
    // name is then null.
    questions.push({
      id: 1_000_000 + questions.length,
      packageId,
      text: text(question),
      answer: ANSWER,
      user: user?.firstName ?? null,
      createdAt: now,
      answeredAt: new Date(now.getTime() + ANSWER_TAKES_MS),
    });
    return { status: 'ok', ref: null };
  },
};
