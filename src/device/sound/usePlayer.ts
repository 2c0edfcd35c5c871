import { useEffect, useRef, useState } from 'react';
import { createPlayer } from '@/platform/sound/player';
import type { Player, PlayerOptions, PlayerState } from '@/platform/sound/types';

const SILENT: PlayerState = { isPlaying: false, position: 0, length: 0 };

/** Plays one sound for one page, loaded at the first press; it is silent when the page closes. */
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
    /** Waits for the first sound. Rejects when there is none to be had. */
    play: () => {
      const own = player.current ?? createPlayer(uri, { loop, lockScreenTitle, onState: setState });
      player.current = own;
      return own.play();
    },
    pause: () => player.current?.pause(),
    seek: async (milliseconds: number) => player.current?.seek(milliseconds),
  };
};
