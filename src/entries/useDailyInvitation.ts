import { useEffect, useState } from 'react';
import { storedRecord } from '@/platform/storage/storedRecord';

const lastDay = storedRecord('chat_ai_dialog_shown_date', '');
const SHOW_AFTER_MS = 1500;
const SHOWN_FOR_MS = 10_000;

const claimToday = async () => {
  const today = new Date().toDateString();
  // A phone that can't keep the day would be invited on every screen.
  return (await lastDay.read()) !== today && lastDay.write(today);
};

/** Whether the assistant invites to a question now: once a day, for some seconds, on the first screen that has it. */
export const useDailyInvitation = () => {
  const [isInviting, setInviting] = useState(false);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isLeft = false;
    const invite = () => {
      setInviting(true);
      timer = setTimeout(() => setInviting(false), SHOWN_FOR_MS);
    };
    claimToday().then((isFirst) => {
      if (isFirst && !isLeft) timer = setTimeout(invite, SHOW_AFTER_MS);
    });
    return () => {
      isLeft = true;
      clearTimeout(timer);
    };
  }, []);

  return { isInviting, stopInviting: () => setInviting(false) };
};
