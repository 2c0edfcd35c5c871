import { useEffect, useState } from 'react';
import { storedRecord } from '@/platform/storage/storedRecord';

const lastDay = storedRecord('chat_ai_dialog_shown_date', '');
const SHOW_AFTER_MS = 1500;
const SHOWN_FOR_MS = 10_000;

const claimToday = async () => {
  const today = new Date().toDateString();
  // If the phone can't store the day, there is no invitation: otherwise every screen would show it.
  return (await lastDay.read()) !== today && lastDay.write(today);
};

/** Whether to show the assistant's invitation: once a day, for some seconds, on the first screen with its button. */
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
