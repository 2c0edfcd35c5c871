import type { ProfileStackParams } from '@/base/routes/params';
import { createFeatureStack } from '@/elements/navigatorDefaults';
import { ProfileInformationScreen } from './information/ProfileInformationScreen';
import { ProfileSettingsScreen } from './settings/ProfileSettingsScreen';

export default createFeatureStack<ProfileStackParams>({
  settings: ProfileSettingsScreen,
  information: ProfileInformationScreen,
});
