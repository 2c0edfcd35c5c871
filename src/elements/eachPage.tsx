import { useIsFocused, useRoute } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { closePage } from '@/base/routes/moves';
import { Place } from './visit/Place';

const Page = ({ children }: { children: ReactElement }) => {
  const { key } = useRoute();
  return (
    <Place isAway={!useIsFocused()} leave={() => closePage(key)}>
      {children}
    </Place>
  );
};

/** What every navigator says of its pages: they draw their own headers, and each is a visit. */
export const eachPage = {
  screenOptions: { headerShown: false },
  screenLayout: (props: { children: ReactElement }) => <Page {...props} />,
};
