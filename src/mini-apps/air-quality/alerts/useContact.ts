import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { isAlreadyExplained } from '@/api/client/writeOnce';
import { toMobile } from '@/api/users/phoneNumbers';
import { AQI_POLLING_CONFIG } from '@/base/config';
import { COUNTRY } from '@/base/country';
import { useI18n } from '@/base/texts/useI18n';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useVisit } from '@/elements/visit/VisitProvider';
import type { AlertButton } from '@/platform/alerts/AlertContent';
import { showAlert } from '@/platform/alerts/showAlert';
import { getAppState, onAppStateChange } from '@/platform/appState/appState';
import { reportError } from '@/platform/errorReports/reportError';
import { toNullableProperties, trackAirQuality, useEventProperties } from '../trackAirQuality';
import type { Contact, ContactChannel } from './choices';
import { contactServices } from './contactService';
import type { SaveOutcome } from './saveAlerts';
import { createVerificationWatch } from './verificationWatch';

const EMAIL = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;

/** The contact's name in analytics events. */
const ANALYTICS_NAMES = { sms: 'mobile', email: 'email' };

/** Lets the user see the switch turn before the alert covers it. */
const ALERT_DELAY_MS = { sms: 0, email: 500 };

type Input = {
  channel: ContactChannel;
  subscriberId: string;
  contact: Contact;
  change: (part: Partial<Contact>) => void;
  /** Saves the contact for alerts, unless that is left to the user. */
  saveContact: (contact: Contact) => Promise<SaveOutcome | undefined>;
  /** Whether the window with the settings is open. */
  isShown: boolean;
};

/** A phone number or email address for alerts. It is switched on once the user has opened a link that was sent there. */
export const useContact = ({ channel, subscriberId, contact, change, saveContact, isShown }: Input) => {
  const { i18n, t, lang } = useI18n('aqi');
  const properties = useEventProperties();
  const { run, isBusy: isSending } = useOneAtATime();
  const visit = useVisit();
  const [isPending, setPending] = useState(false);
  const [isSetupOpen, setSetupOpen] = useState(false);
  const [typed, setTyped] = useState('');
  const watch = useRef<ReturnType<typeof createVerificationWatch>>(undefined);
  const service = contactServices[channel];
  const analyticsName = ANALYTICS_NAMES[channel];
  const closeSetup = () => setSetupOpen(false);

  const track = (what: string, to?: string) =>
    trackAirQuality(`configure_notifications_channels_${channel}_reminders_${what}`, {
      ...toNullableProperties(properties),
      ...(to && { [analyticsName]: to }),
    });

  const showAlertInFront = (title: string, text: string, buttons?: AlertButton[]) =>
    visit.runWhenInFront(() => showAlert(title, text, buttons));

  const accept = useEffectEvent(async (to: string, isReturn: boolean) => {
    const confirmed = { isOn: true, isVerified: true, to };
    track('verified', to);
    setPending(false);
    closeSetup();
    change(confirmed);
    const text = t(isReturn ? `alerts.${channel}.complete_back_text` : `alerts.${channel}.complete_text`);
    const showComplete = () => showAlertInFront(t(`alerts.${channel}.complete`), text);
    if (isReturn) showComplete();
    else setTimeout(showComplete, ALERT_DELAY_MS[channel]);
    const outcome = await saveContact(confirmed);
    if (outcome === 'phone_only') showAlertInFront(t('alerts.only_here'), t('alerts.only_here_text'));
    if (outcome === 'phone_full') showAlertInFront(i18n.t('texts.oops'), t('alerts.not_kept'));
  });
  const giveUp = useEffectEvent(() =>
    showAlertInFront(t(`alerts.${channel}.timeout`), t(`alerts.${channel}.timeout_text`), [
      { text: i18n.t('buttons.got_it') },
    ]),
  );
  const resume = useEffectEvent(() => {
    if (contact.to && !contact.isVerified) watch.current?.resume(contact.to);
  });

  useEffect(() => {
    const created = createVerificationWatch({
      check: () => service.check(subscriberId),
      onVerified: (to, isReturn) => accept(to, isReturn),
      onTimeout: () => giveUp(),
      interval: AQI_POLLING_CONFIG.INTERVAL_MS,
      attempts: AQI_POLLING_CONFIG.MAX_ATTEMPTS,
    });
    watch.current = created;
    resume();
    let last = getAppState();
    const stopListening = onAppStateChange((state) => {
      if (state === 'active' && last !== 'active') created.checkReturned();
      last = state;
    });
    return () => {
      stopListening();
      created.forget();
      watch.current = undefined;
    };
  }, [service, subscriberId]);

  useEffect(() => {
    if (!isShown) watch.current?.pause();
  }, [isShown]);

  const disable = () => {
    change({ isOn: false, isVerified: false, to: '' });
    setPending(false);
    watch.current?.forget();
    service.clear(subscriberId).catch(reportError);
  };

  const toggle = (isWanted: boolean) => {
    track(isWanted ? 'toggle_on' : 'toggle_off');
    if (!contact.isVerified) {
      if (!isWanted) return change({ isOn: false });
      // The message about the timeout promises that this checks again.
      if (contact.to) watch.current?.start(contact.to);
      return setSetupOpen(true);
    }
    if (isWanted) return change({ isOn: true });
    const title = t(`alerts.${channel}.disable`);
    showAlertInFront(title, t(`alerts.${channel}.disable_text`), [
      { text: i18n.t('buttons.cancel'), style: 'cancel' },
      { text: title, style: 'destructive', onPress: disable },
    ]);
  };

  const send = async (to: string) => {
    const answer = await service.sendLink(subscriberId, to, lang).catch((error) => {
      reportError(error);
      if (isAlreadyExplained(error)) return 'unknown';
      const { message = t('alerts.failed_reason') } = error.body ?? {};
      return { success: false, message };
    });
    visit.throwIfEnded();
    if (answer !== 'unknown' && answer?.success === false) {
      const reason = answer.message || t(`alerts.${channel}.not_sent`);
      return showAlertInFront(t(`alerts.${channel}.failed`), t(`alerts.${channel}.failed_text`, { reason }), [
        { text: i18n.t('buttons.cancel'), style: 'cancel', onPress: closeSetup },
        { text: t('try_again') },
      ]);
    }
    closeSetup();
    change({ to });
    setPending(answer !== 'unknown');
    if (answer !== 'unknown') {
      track('pending_verification', to);
      showAlertInFront(t(`alerts.${channel}.sent`), t(`alerts.${channel}.sent_text`, { to }), [
        { text: i18n.t('buttons.got_it') },
      ]);
    }
    // Even if the answer was lost: the link may have been sent all the same.
    watch.current?.start(to);
  };

  const submit = () => {
    // Keyboards add a space after a completed word, and fill in phone numbers as +66 81 234 5678.
    const to = (channel === 'sms' && toMobile(typed, COUNTRY)) || typed.trim();
    if (!to) {
      return showAlertInFront(t(`alerts.${channel}.missing`), t(`alerts.${channel}.missing_text`));
    }
    if (channel === 'email' && !EMAIL.test(to)) {
      return showAlertInFront(t('alerts.email.invalid'), t('alerts.email.invalid_text'));
    }
    return run(() => send(to));
  };

  return {
    channel,
    contact,
    isPending,
    toggle,
    setup: {
      channel,
      visible: isSetupOpen,
      typed,
      onType: setTyped,
      onSend: submit,
      isSending,
      onClose: closeSetup,
    },
  };
};
