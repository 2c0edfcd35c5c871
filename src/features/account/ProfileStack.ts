import type { ProfileStackParams } from '@/base/routes/params';
import { stackOf } from '@/elements/eachPage';
import { ProfileInformationScreen } from './information/ProfileInformationScreen';
import { ProfileSettingsScreen } from './settings/ProfileSettingsScreen';

export default stackOf<ProfileStackParams>({ settings: ProfileSettingsScreen, information: ProfileInformationScreen });
