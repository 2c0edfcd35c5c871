import { streamedAnswerNotice } from './streamedAnswerNotice';

const push = (message: unknown, body: unknown = 'Here is what I found') => ({
  notification: { title: 'Tavoro AI' },
  data: { sendbird: JSON.stringify({ message, message_id: 42 }), message: body },
});
const STREAMED = JSON.stringify({ streaming_url: 'https://ai.test/stream/1' });

test('an answer that is being written gets a notice, which can be told from others', () => {
  const message = push(STREAMED);
  expect(streamedAnswerNotice(message)).toEqual({
    id: '42',
    title: 'Tavoro AI',
    body: 'Here is what I found',
    data: message.data,
    channelId: 'default',
  });
  const decoded = { data: { sendbird: { message: STREAMED, message_id: 7 }, message: 'Hello' } };
  expect(streamedAnswerNotice(decoded)).toMatchObject({ id: '7', body: 'Hello' });
});

test.each([
  ['a message of a person', push('See you at 9')],
  ['an answer that is no stream', push('{"streaming_url":""}')],
  ['a message that reads as nothing', push('null')],
  ['a stream without a text', push(STREAMED, '')],
  ['a payload that cannot be read', { data: { sendbird: '{"message', message: 'Hello' } }],
  ['a push of another service', { data: { type: 'pharmacy_chat', message: 'Hello' } }],
  ['an empty push', {}],
])('%s gets none', (_, message) => {
  expect(streamedAnswerNotice(message)).toBeUndefined();
});
