import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useRef } from 'react';
import type { SpiritualWellnessStackParams } from '@/base/routes/params';
import type { ShareableScreenRef } from '@/device/capture/ShareableScreen';
import { ToolPage } from '@/health/ToolPage';
import { readingFrom } from '../reading/readingFrom';
import { useLeaveWithReader } from '../reading/useLeaveWithReader';
import type { TarotReading } from '../readings';
import { TarotReport } from './TarotReport';

type Props = NativeStackScreenProps<SpiritualWellnessStackParams, 'tarot_reading'>;

export const TarotReadingScreen = ({ route, navigation }: Props) => {
  const page = useRef<ShareableScreenRef>(null);
  const reading = readingFrom<TarotReading>(route.params.readingData, 'cards');
  useLeaveWithReader(navigation.goBack);
  useEffect(() => {
    if (!reading) navigation.goBack();
  }, [reading, navigation]);

  return (
    <ToolPage ref={page} tool="spiritual_wellness" page="tarot_reading">
      {(userId) =>
        reading && <TarotReport userId={userId} reading={reading} closeShareSheet={() => page.current?.closeSheet()} />
      }
    </ToolPage>
  );
};
