import { Image } from 'expo-image';
import { useState } from 'react';
import { apiClient } from '@/api/client/apiClient';
import { fetchEventStream } from '@/api/client/fetchEventStream';
import { HOUR } from '@/base/time/units';
import { Button } from '@/elements/Button';
import { Text } from '@/elements/Text';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { addCalendarEvent } from '@/platform/calendar/addCalendarEvent';
import { pickPhoto, shootPhoto, shrinkPhoto } from '@/platform/camera/photos';
import type { Photo } from '@/platform/camera/types';
import { saveToDownloads } from '@/platform/downloads/saveToDownloads';
import { requestPermission } from '@/platform/permissions/permissions';
import { Sample } from '../Sample';

const addToCalendar = async () => {
  await requestPermission('read_calendar');
  await requestPermission('write_calendar');
  const start = new Date(Date.now() + 24 * HOUR);
  return addCalendarEvent({
    title: 'นัดหมาย: ขูดหินปูน',
    start,
    end: new Date(start.getTime() + HOUR),
    location: 'Bangkok, floor 2',
  });
};

const saveTable = async () =>
  `saved as ${await saveToDownloads({ name: 'days.csv', mimeType: 'text/csv', content: 'day,note\n1,ปวดท้อง\n' })}`;

const send = async ({ uri }: Photo) => {
  const receipt = { uri, name: 'photo.jpg', mimeType: 'image/jpeg' };
  await apiClient.patch('/api/v3/offline_payments/:id', { receipt }, { params: { id: 1 } });
  return 'sent';
};

const followStream = async () => {
  await fetchEventStream('/sandbox/live', { end: 'open', onEvent: () => {} });
  return 'read to its end';
};

/** Photos, the calendar, downloads and event streams. */
export const FilesSection = () => {
  const [answer, setAnswer] = useState('');
  const [photo, setPhoto] = useState<Photo>();
  const { run, isBusy } = useOneAtATime();
  const showResult = (act: () => Promise<string>) => () => run(async () => setAnswer(await act().catch(String)));
  const choose = (from: () => Promise<Photo | undefined>) => () =>
    run(async () => {
      const picked = await from();
      if (picked) setPhoto(await shrinkPhoto(picked.uri, { width: 1024, height: 1024 }, 0.8));
    });

  return (
    <>
      <Text text={`Answer: ${answer}`} />
      <Sample name="photo, made small and sent" style={{ gap: 10 }}>
        <Button text="From the library" loading={isBusy} onPress={choose(pickPhoto)} />
        <Button text="From the camera" onPress={choose(() => shootPhoto('front'))} />
        {photo && (
          <>
            <Text text={`${photo.width} x ${photo.height}`} />
            <Image source={{ uri: photo.uri }} alt="photo" style={{ height: 160 }} contentFit="contain" />
            <Button text="Send" onPress={showResult(() => send(photo))} />
          </>
        )}
      </Sample>
      <Sample name="an appointment in the calendar">
        <Button text="Add" onPress={showResult(addToCalendar)} />
      </Sample>
      <Sample name="a table in Downloads">
        <Button text="Save" onPress={showResult(saveTable)} />
      </Sample>
      <Sample name="an answer that comes piece by piece">
        <Button text="Read" onPress={showResult(followStream)} />
      </Sample>
    </>
  );
};
