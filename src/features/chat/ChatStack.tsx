import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack';
import type { ChatStackParams } from '@/base/routes/params';
import { eachPage } from '@/elements/eachPage';
import type { ChatConfig } from './apps/ChatConfig';
import { chatApps } from './apps/chatApps';
import { ChatDetailsScreenCore } from './screen/ChatDetailsScreenCore';

const chatWith = (config: ChatConfig) => (props: NativeStackScreenProps<ChatStackParams>) => (
  <ChatDetailsScreenCore {...props} config={config} />
);

const { main, ...others } = chatApps;
const pages: Record<keyof ChatStackParams, ReturnType<typeof chatWith>> = {
  details: chatWith(main),
  general_health: chatWith(others.general_health),
  female_sexual_health: chatWith(others.female_sexual_health),
  skin_health: chatWith(others.skin_health),
  mental_wellness: chatWith(others.mental_wellness),
  pediatrics: chatWith(others.pediatrics),
  nutrition_weight: chatWith(others.nutrition_weight),
  ehr: chatWith(others.ehr),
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
