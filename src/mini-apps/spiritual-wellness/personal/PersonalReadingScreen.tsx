import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { SpiritualWellnessStackParams } from '@/base/routes/params';
import { ToolPage } from '@/health/ToolPage';
import { BirthForm } from './BirthForm';

type Props = NativeStackScreenProps<SpiritualWellnessStackParams, 'personal_reading'>;

export const PersonalReadingScreen = ({ navigation }: Props) => (
  <ToolPage tool="spiritual_wellness" page="personal_reading" isShareable={false}>
    {(userId) => (
      <BirthForm
        userId={userId}
        onRead={(reading) =>
          navigation.navigate('personal_reading_report', {
            readingId: reading.id,
            readingData: JSON.stringify(reading),
          })
        }
      />
    )}
  </ToolPage>
);
