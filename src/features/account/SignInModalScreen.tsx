import {
  type NavigationProp,
  type RouteProp,
  useNavigation,
  usePreventRemove,
  useRoute,
} from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useAuthSession } from '@/api/session/authSession';
import { useOneSignalPageValueTrigger } from '@/base/analytics/usePageTriggers';
import { useScreenEvent } from '@/base/analytics/useScreenEvent';
import { ENV } from '@/base/config';
import { canGoBack, returnTo } from '@/base/routes/navigation';
import type { RootRoutes } from '@/base/routes/RootRoutes';
import { PostHogScreenShot } from '@/device/capture/PostHogScreenShot';
import { SafeAreaViewFixed } from '@/elements/SafeAreaViewFixed';
import { ScrollView } from '@/elements/ScrollView';
import { colors } from '@/elements/theme';
import { useVisit } from '@/elements/visit/VisitProvider';
import { ChooseCountryTab } from './signIn/ChooseCountryTab';
import { ObtainInformationTab } from './signIn/ObtainInformationTab';
import { SignInForm } from './signIn/SignInForm';
import { SignInTabHeader } from './signIn/SignInTabHeader';

/** The last chosen country, remembered until the app is closed. */
let lastCountry: string = ENV ?? '';

const PROPERTIES = { screen_name: 'sign_in', screen_type: 'sign_in' };

/** Signs a guest in, and asks new members who they are. */
export const SignInModalScreen = () => {
  const { params = {} } = useRoute<RouteProp<RootRoutes, 'sign_in_modal'>>();
  const { tab = 'sign_in', source, cart_route_key } = params;
  const navigation = useNavigation<NavigationProp<RootRoutes, 'sign_in_modal'>>();
  const { data: session } = useAuthSession();
  const [country, setCountry] = useState(lastCountry);
  const isSaved = useRef(false);
  useScreenEvent('sign_in');
  useOneSignalPageValueTrigger('sign_in');

  // The pharmacist needs these answers: the page can't be left without them, unless the session has ended.
  const mustAnswer = tab === 'obtain_information' && source === 'pharmacy_chat' && Boolean(session?.id);
  usePreventRemove(mustAnswer, ({ data: { action } }) => {
    // The hook knows only what was last rendered, so it blocks this, too. An action that is dispatched again passes.
    if (isSaved.current) navigation.dispatch(action);
  });

  const visit = useVisit();
  const close = () => visit.close();
  const show = (next: typeof tab) => navigation.setParams({ tab: next });

  const leave = (cart: string | undefined) => {
    if (cart && cart_route_key) returnTo('cart', { screen: 'details', params: { id: cart } });
    else if (canGoBack()) close();
    else returnTo('tabs', { screen: 'tab_profile' });
  };

  const finish = () => {
    isSaved.current = true;
    close();
  };

  return (
    <SafeAreaViewFixed edges={['top']} style={{ flex: 1, backgroundColor: colors.fillLight }}>
      {tab === 'sign_in' && (
        <ScrollView>
          <SignInTabHeader onPressClose={close} />
          <SignInForm
            country={country}
            // Does nothing if the user has closed the page while the code was checked.
            onLogin={(cart) => visit.runWhenInFront(() => leave(cart))}
            onCreateUser={() => visit.runWhenInFront(() => show('obtain_information'))}
            onSelectCountryCode={() => show('choose_country')}
          />
        </ScrollView>
      )}
      {tab === 'choose_country' && (
        <ChooseCountryTab
          country={country}
          onChoose={(chosen) => {
            lastCountry = chosen;
            setCountry(chosen);
            show('sign_in');
          }}
          onClose={() => show('sign_in')}
        />
      )}
      {tab === 'obtain_information' && (
        <ObtainInformationTab onSkip={mustAnswer ? undefined : close} onSaved={finish} />
      )}
      <PostHogScreenShot properties={PROPERTIES} />
    </SafeAreaViewFixed>
  );
};

export default SignInModalScreen;
