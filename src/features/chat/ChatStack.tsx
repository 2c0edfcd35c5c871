import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { ChatStackParams } from '@/base/routes/params';
import { mapSpecialists } from '@/base/specialists';
import { createFeatureStack } from '@/elements/navigatorDefaults';
import type { ChatConfig } from './apps/ChatConfig';
import { CHAT_APPS } from './apps/chatApps';
import { ChatDetailsScreenCore } from './screen/ChatDetailsScreenCore';

const chatWith = (config: ChatConfig) => (props: NativeStackScreenProps<ChatStackParams>) => (
  <ChatDetailsScreenCore {...props} config={config} />
);

const pages = {
  details: chatWith(CHAT_APPS.main),
  ...mapSpecialists((id) => chatWith(CHAT_APPS[id])),
  ehr: chatWith(CHAT_APPS.ehr),
};

export default createFeatureStack<ChatStackParams>(pages);
