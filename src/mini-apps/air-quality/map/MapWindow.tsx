import { format } from 'date-fns/format';
import { getDateLocale } from '@/base/texts/dateLocale';
import { useI18n } from '@/base/texts/useI18n';
import type { Position } from '@/platform/position/types';
import { AirWindow } from '../AirWindow';
import { useAskAssistant } from '../useAskAssistant';
import { StationMap } from './StationMap';

type Props = { visible: boolean; position: Position; aqi?: number; onClose: () => void };

export const MapWindow = ({ visible, position, aqi, onClose }: Props) => {
  const { i18n, lang } = useI18n();
  const askAssistant = useAskAssistant();
  const ask = () => {
    onClose();
    askAssistant();
  };
  return (
    <AirWindow
      visible={visible}
      title={i18n.t('aqi.map_title')}
      subtitle={format(new Date(), 'EEEE, MMMM d, yyyy', { locale: getDateLocale(lang) })}
      onClose={onClose}
    >
      <StationMap key={`${position.latitude} ${position.longitude}`} position={position} aqi={aqi} onAsk={ask} />
    </AirWindow>
  );
};
