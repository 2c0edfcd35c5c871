import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack';
import type { ChatStackParams } from '@/base/routes/params';
import { eachSpecialist } from '@/base/specialists';
import { eachPage } from '@/elements/eachPage';
import type { ChatConfig } from './apps/ChatConfig';
import { chatApps } from './apps/chatApps';
import { ChatDetailsScreenCore } from './screen/ChatDetailsScreenCore';

const chatWith = (config: ChatConfig) => (props: NativeStackScreenProps<ChatStackParams>) => (
  <ChatDetailsScreenCore {...props} config={config} />
);

const pages: Record<keyof ChatStackParams, ReturnType<typeof chatWith>> = {
  details: chatWith(chatApps.main),
  ...eachSpecialist((id) => chatWith(chatApps[id])),
  ehr: chatWith(chatApps.ehr),
};

const Stack = createNativeStackNavigator<ChatStackParams>();

export const ChatStack = () => (
  <Stack.Navigator initialRouteName="details" {...eachPage}>
    {(Object.keys(pages) as (keyof ChatStackParams)[]).map((name) => (
      <Stack.Screen key={name} name={name} component={pages[name]} />
    ))}
  </Stack.Navigator>
);

export default ChatStack;
