import { useEffect, useRef, useState } from 'react';
import { createPlayer } from '@/platform/sound/player';
import type { Player, PlayerOptions, PlayerState } from '@/platform/sound/types';

const SILENT: PlayerState = { isPlaying: false, position: 0, length: 0 };

/** Plays a sound on a page. The sound is loaded at the first press, and stops when the page closes. */
export const usePlayer = (uri: string, { loop, lockScreenTitle }: Omit<PlayerOptions, 'onState'> = {}) => {
  const player = useRef<Player | undefined>(undefined);
  const [state, setState] = useState(SILENT);

  useEffect(
    () => () => {
      player.current?.close();
      player.current = undefined;
      setState(SILENT);
    },
    [uri],
  );

  return {
    ...state,
    /** Resolves when the sound begins. Rejects if it can't be loaded. */
    play: () => {
      const own = player.current ?? createPlayer(uri, { loop, lockScreenTitle, onState: setState });
      player.current = own;
      return own.play();
    },
    pause: () => player.current?.pause(),
    seek: async (milliseconds: number) => player.current?.seek(milliseconds),
  };
};
