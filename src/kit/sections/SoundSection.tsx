import { useState } from 'react';
import { usePlayer } from '@/device/sound/usePlayer';
import { useRecorder } from '@/device/sound/useRecorder';
import { Button } from '@/elements/Button';
import { Text } from '@/elements/Text';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { requestPermission } from '@/platform/permissions/permissions';
import type { RecordedAudio } from '@/platform/sound/types';
import { Sample } from '../Sample';

const inSeconds = (milliseconds: number) => `${(milliseconds / 1000).toFixed(1)} s`;

const Playback = ({ take }: { take: RecordedAudio }) => {
  const { isPlaying, position, length, play, pause, seek } = usePlayer(take.uri, { loop: true });
  const { run } = useOneAtATime();
  return (
    <Sample name="player, again and again" style={{ gap: 10 }}>
      <Text text={`${isPlaying ? 'playing' : 'silent'} ${inSeconds(position)} of ${inSeconds(length)}`} />
      <Button text={isPlaying ? 'Pause' : 'Play'} onPress={() => (isPlaying ? pause() : run(play))} />
      <Button text="To the start" variant="light_flat" onPress={() => seek(0)} />
    </Sample>
  );
};

/** A recorder, and a player for the last recording. */
export const SoundSection = () => {
  const [take, setTake] = useState<RecordedAudio>();
  const [end, setEnd] = useState('');
  const { run } = useOneAtATime();
  const { isRecording, seconds, start, stop, cancel } = useRecorder({
    maxSeconds: 5,
    onTake: (next, why) => {
      setTake(next);
      setEnd(why);
    },
  });
  const begin = async () => {
    if ((await requestPermission('microphone')) === 'granted') await start();
  };

  return (
    <>
      <Sample name="recorder, 5 seconds at most" style={{ gap: 10 }}>
        <Text text={isRecording ? `recording ${seconds} s` : 'ready'} />
        <Button text={isRecording ? 'Stop' : 'Record'} onPress={() => run(isRecording ? stop : begin)} />
        {isRecording && <Button text="Call off" variant="light_flat" onPress={cancel} />}
        {take && <Text text={`${end}: ${take.name}, ${take.mimeType}, ${inSeconds(take.milliseconds)}`} />}
      </Sample>
      {take && <Playback key={take.uri} take={take} />}
    </>
  );
};
