import { page } from '../../http/page';

const escaped = (text: unknown) => String(text).replace(/[&<>"']/g, (letter) => `&#${letter.charCodeAt(0)};`);

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Only this host's own pictures. */
const pathOf = (address: string) => (URL.canParse(address) ? new URL(address).pathname : '');

const cardPicture = ({ imageUrl, name, orientation }: Record<string, unknown>) =>
  `<img src="${escaped(pathOf(String(imageUrl)))}" alt="${escaped(name)}"${orientation === 'reversed' ? ' class="reversed"' : ''}>`;

const cards = (data: Record<string, unknown>) => {
  const drawn = Array.isArray(data.cards) ? data.cards.filter(isRecord) : [];
  return drawn
    .map(
      (card) =>
        `<section>${cardPicture(card)}<div><small>${escaped(card.position)}</small><h2>${escaped(card.name)}</h2><p>${escaped(card.meaning)}</p></div></section>`,
    )
    .join('');
};

/** Every text in it, in its order. */
const textsIn = (value: unknown): string[] => {
  if (typeof value === 'string') return value ? [value] : [];
  return typeof value === 'object' && value !== null ? Object.values(value).flatMap(textsIn) : [];
};

const paragraphs = (value: unknown) =>
  textsIn(value)
    .map((text) => `<p>${escaped(text)}</p>`)
    .join('');

const style = `
  body { max-width: 560px; margin: 0 auto; padding: 24px 20px 48px }
  h1 { margin-bottom: 20px; font-size: 24px; text-align: center }
  h2 { margin: 2px 0 6px; font-size: 18px }
  section { display: flex; gap: 16px; margin-bottom: 20px }
  section > div { flex: 1 }
  img { width: 96px; border-radius: 8px }
  .reversed { transform: rotate(180deg) }
  small { color: #6b7785 }
  p { margin-bottom: 10px }`;

/** The page behind a shared reading. The reading came from a phone: nothing in it is trusted. */
export const readingPage = ({ type, data }: { type: 'personal' | 'tarot'; data: unknown }) => {
  const reading = isRecord(data) ? data : {};
  const { overallMessage, astrologicalConnections, guidance, affirmation, report } = reading;
  const body =
    type === 'tarot'
      ? cards(reading) + paragraphs([overallMessage, astrologicalConnections, guidance, affirmation])
      : paragraphs(report);
  const title = type === 'tarot' ? 'A tarot reading' : 'A personal reading';
  return page({ title: `${title} - Tavoro`, language: 'en', style, body: `<h1>${title}</h1>${body}` });
};
