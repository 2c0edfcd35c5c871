import { useEffect, useState } from 'react';
import { reportError } from '@/platform/errorReports/reportError';
import { keyValueStore } from '@/platform/storage/keyValueStore';

const LAST_DAY = 'chat_ai_dialog_shown_date';
const SHOWN_AFTER = 1500;
const SHOWN_FOR = 10_000;

const isFirstToday = async () => {
  const today = new Date().toDateString();
  if ((await keyValueStore.getItem(LAST_DAY)) === today) return false;
  await keyValueStore.setItem(LAST_DAY, today);
  return true;
};

/** Whether the assistant invites to a question now: once a day, for some seconds, on the first screen that has it. */
export const useDailyInvitation = () => {
  const [isInviting, setInviting] = useState(false);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isLeft = false;
    const invite = () => {
      setInviting(true);
      timer = setTimeout(() => setInviting(false), SHOWN_FOR);
    };
    isFirstToday().then((isFirst) => {
      if (isFirst && !isLeft) timer = setTimeout(invite, SHOWN_AFTER);
    }, reportError);
    return () => {
      isLeft = true;
      clearTimeout(timer);
    };
  }, []);

  return { isInviting, stopInviting: () => setInviting(false) };
};
