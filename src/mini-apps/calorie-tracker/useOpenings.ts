import { useState } from 'react';

/**
 * A window that begins afresh each time it opens: give it `turn` as its key, and nothing that an earlier one still waits
 * for reaches it. What it is about stays while it slides away.
 */
export const useOpenings = <Subject = undefined>() => {
  const [state, setState] = useState<{ turn: number; isOpen: boolean; subject?: Subject }>({ turn: 0, isOpen: false });
  return {
    ...state,
    open: (subject?: Subject) => setState(({ turn }) => ({ turn: turn + 1, isOpen: true, subject })),
    close: () => setState((now) => ({ ...now, isOpen: false })),
  };
};
