import { isRecent } from '@/base/time/isRecent';
import type { ChatMessage } from '@/platform/chat/types';
import type { ChatState } from './ChatState';
import { isFromSupport } from './isFromSupport';
import { isHumanAgentMessage } from './isHumanAgentMessage';
import { STOP_COMMAND, streamOf } from './streamedAnswer';

/** After this time the app no longer waits for an answer. */
export const ANSWER_TIMEOUT_MS = 120_000;

/** A question without an answer. It is stored, so that users who come back still see that the assistant is working on it. */
export type PendingAnswer = { isTyping: true; messageId: number; timestamp: number };

export type Replies = ChatState & {
  lastOwnId: number;
  /** The newest complete answer. On a slow connection it can arrive before its question is confirmed as sent. */
  lastAnswerId: number;
  pendingAnswer?: PendingAnswer;
};

export const initialReplies: Replies = {
  showTypingIndicator: false,
  isAiGenerating: false,
  isAgentMode: false,
  lastOwnId: 0,
  lastAnswerId: 0,
};

type EventContext = { botUserId: string; now: number };

export type ReplyEvent =
  | (EventContext & { type: 'opened'; last: ChatMessage | undefined; pendingAnswer: PendingAnswer })
  | (EventContext & { type: 'sent'; message: ChatMessage })
  | (EventContext & { type: 'received'; message: ChatMessage })
  /** Only the main assistant and the chat about a report change their messages. The user may have edited their own. */
  | { type: 'updated'; message: ChatMessage; botUserId: string }
  /** The assistant has deleted a message, which may be unfinished. */
  | { type: 'removed'; message: ChatMessage; botUserId: string }
  | { type: 'timedOut' }
  /** A streamed answer has ended. */
  | { type: 'finished'; messageId: number };

const ended = { showTypingIndicator: false, isAiGenerating: false, pendingAnswer: undefined };

const isAnswer = ({ lastOwnId }: Replies, messageId: number) => lastOwnId === 0 || messageId > lastOwnId;

/** The state of the answer to the user's last message, after an event in the conversation. */
export const repliesReducer = (replies: Replies, event: ReplyEvent): Replies => {
  switch (event.type) {
    case 'opened': {
      // The user has sent another question before the stored one was read.
      if (replies.lastOwnId) return replies;
      const { last, pendingAnswer, botUserId, now } = event;
      const isAnswered = last && isFromSupport(last, botUserId) && last.id >= pendingAnswer.messageId;
      if (isAnswered || !isRecent(pendingAnswer.timestamp, ANSWER_TIMEOUT_MS, now)) return { ...replies, ...ended };
      return { ...replies, showTypingIndicator: true, lastOwnId: pendingAnswer.messageId, pendingAnswer };
    }
    case 'sent': {
      const { message, now } = event;
      if (message.text === STOP_COMMAND) return { ...replies, ...ended };
      const asked = { ...replies, lastOwnId: message.id };
      if (replies.isAgentMode || replies.lastAnswerId > message.id) return asked;
      const pendingAnswer: PendingAnswer = { isTyping: true, messageId: message.id, timestamp: now };
      return { ...asked, showTypingIndicator: true, isAiGenerating: true, pendingAnswer };
    }
    case 'received': {
      const { message, botUserId } = event;
      if (!isFromSupport(message, botUserId) || streamOf(message.text) || !isAnswer(replies, message.id))
        return replies;
      return { ...replies, ...ended, lastAnswerId: message.id, isAgentMode: isHumanAgentMessage(message) };
    }
    case 'updated': {
      const { message, botUserId } = event;
      if (!isFromSupport(message, botUserId)) return replies;
      return { ...replies, isAiGenerating: false, isAgentMode: isHumanAgentMessage(message) };
    }
    case 'removed': {
      const { message, botUserId } = event;
      return isFromSupport(message, botUserId) && isAnswer(replies, message.id) ? { ...replies, ...ended } : replies;
    }
    case 'timedOut':
      return { ...replies, ...ended };
    case 'finished':
      // An opened chat reads older streamed answers again: they say nothing about the open question.
      if (!isAnswer(replies, event.messageId)) return replies;
      return { ...replies, ...ended, isAgentMode: false, lastAnswerId: event.messageId };
  }
};
