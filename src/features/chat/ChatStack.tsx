import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { ChatStackParams } from '@/base/routes/params';
import { eachSpecialist } from '@/base/specialists';
import { stackOf } from '@/elements/eachPage';
import type { ChatConfig } from './apps/ChatConfig';
import { chatApps } from './apps/chatApps';
import { ChatDetailsScreenCore } from './screen/ChatDetailsScreenCore';

const chatWith = (config: ChatConfig) => (props: NativeStackScreenProps<ChatStackParams>) => (
  <ChatDetailsScreenCore {...props} config={config} />
);

const pages = {
  details: chatWith(chatApps.main),
  ...eachSpecialist((id) => chatWith(chatApps[id])),
  ehr: chatWith(chatApps.ehr),
};

export default stackOf<ChatStackParams>(pages);
