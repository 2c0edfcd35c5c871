import { ComingSoonScreen } from '@/elements/placeholders/ComingSoonScreen';

export const AirQualityStack = () => <ComingSoonScreen />;

export default AirQualityStack;
