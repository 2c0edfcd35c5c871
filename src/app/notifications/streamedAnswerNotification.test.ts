import { streamedAnswerNotification } from './streamedAnswerNotification';

const push = (message: unknown, body: unknown = 'Here is what I found') => ({
  notification: { title: 'Tavoro AI' },
  data: { sendbird: JSON.stringify({ message, message_id: 42 }), message: body },
});
const STREAMED = JSON.stringify({ streaming_url: 'https://ai.test/stream/1' });

test('creates a notification with the message’s id for a streamed answer', () => {
  const message = push(STREAMED);
  expect(streamedAnswerNotification(message)).toEqual({
    id: '42',
    title: 'Tavoro AI',
    body: 'Here is what I found',
    data: message.data,
    channelId: 'default',
  });
  const decoded = { data: { sendbird: { message: STREAMED, message_id: 7 }, message: 'Hello' } };
  expect(streamedAnswerNotification(decoded)).toMatchObject({ id: '7', body: 'Hello' });
});

test.each([
  ['a person’s message', push('See you at 9')],
  ['an answer without a stream', push('{"streaming_url":""}')],
  ['a message with the text "null"', push('null')],
  ['a stream without a text', push(STREAMED, '')],
  ['an invalid payload', { data: { sendbird: '{"message', message: 'Hello' } }],
  ['a push from another service', { data: { type: 'pharmacy_chat', message: 'Hello' } }],
  ['an empty push', {}],
])('creates no notification for %s', (_, message) => {
  expect(streamedAnswerNotification(message)).toBeUndefined();
});
