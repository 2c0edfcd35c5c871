import { useI18n } from '@/base/texts/useI18n';
import { formatDay } from '@/base/time/days';
import { useToday } from '@/base/time/useToday';
import { PageWindow } from '@/elements/windows/PageWindow';
import type { Position } from '@/platform/position/types';
import { areaOf } from '../areaOf';
import { StationMap } from './StationMap';

type Props = { visible: boolean; position: Position; aqi?: number; onClose: () => void };

export const AirMapModal = ({ visible, position, aqi, onClose }: Props) => {
  const { t, lang } = useI18n('aqi');
  const today = useToday();
  return (
    <PageWindow
      visible={visible}
      title={t('map_title')}
      subtitle={formatDay(today, lang, 'EEEE, MMMM d, yyyy')}
      onClose={onClose}
    >
      <StationMap key={areaOf(position)} position={position} aqi={aqi} onLeave={onClose} />
    </PageWindow>
  );
};
