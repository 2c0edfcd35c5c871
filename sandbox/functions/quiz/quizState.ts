/** The answers of one quiz. */
type StoredAnswers = { id: string; storedAt: string; answers: Record<string, string> };

export const createQuizState = () => ({ stored: [] as StoredAnswers[] });
