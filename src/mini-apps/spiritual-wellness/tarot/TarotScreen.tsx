import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { SpiritualWellnessStackParams } from '@/base/routes/params';
import { ToolPage } from '@/health/ToolPage';
import { Spreads } from './Spreads';

type Props = NativeStackScreenProps<SpiritualWellnessStackParams, 'tarot'>;

export const TarotScreen = ({ navigation }: Props) => (
  <ToolPage tool="spiritual_wellness" page="tarot" isShareable={false}>
    {(userId) => (
      <Spreads
        userId={userId}
        onRead={(reading) =>
          navigation.navigate('tarot_reading', {
            readingData: JSON.stringify(reading),
            spreadType: reading.spreadType,
          })
        }
      />
    )}
  </ToolPage>
);
