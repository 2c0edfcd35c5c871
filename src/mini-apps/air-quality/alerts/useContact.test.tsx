import { useState } from 'react';
import { mockPhone } from '@/api/testing/mockPhone';
import { renderQueryHook } from '@/api/testing/renderQueryHook';
import type { Contact } from './choices';

/** As a keyboard fills it in. */
const typed = '+66 81 234 5678';

test.each([
  { sent: { success: true }, isOpen: false, to: '0812345678' },
  { sent: {}, isOpen: false, to: '0812345678' },
  { sent: { success: false }, isOpen: true, to: null },
])('sends one link for two taps, and closes the window unless sending fails ($sent)', async ({ sent, isOpen, to }) => {
  mockPhone();
  jest.doMock('@/platform/alerts/showAlert', () => ({ showAlert: () => {} }));
  const { useContact }: typeof import('./useContact') = require('./useContact');
  const { contactServices }: typeof import('./contactService') = require('./contactService');
  let answer = () => {};
  const sendLink = jest.spyOn(contactServices.sms, 'sendLink').mockImplementation(
    () =>
      new Promise((done) => {
        answer = () => done(sent);
      }),
  );
  jest.spyOn(contactServices.sms, 'check').mockResolvedValue({ success: true, isVerified: false });

  const screen = await renderQueryHook(() => {
    const [contact, setContact] = useState<Contact>({ isOn: false, to: null, isVerified: false });
    const change = (part: Partial<Contact>) => setContact((before) => ({ ...before, ...part }));
    return useContact({
      channel: 'sms',
      subscriberId: 'mali',
      contact,
      change,
      saveContact: async () => 'saved',
      isShown: true,
    });
  });
  const { toggle, setup } = screen.last();
  await screen.during(() => {
    toggle(true);
    setup.onType(typed);
  });
  const { onSend } = screen.last().setup;
  await screen.during(() => {
    onSend();
    onSend();
  });
  expect(screen.last().setup).toMatchObject({ visible: true, isSending: true });
  await screen.during(() => answer());
  expect(screen.last().setup).toMatchObject({ visible: isOpen, isSending: false, typed });
  expect(screen.last().contact.to).toBe(to);
  expect(sendLink.mock.calls).toEqual([['mali', '0812345678', expect.anything()]]);
});

test.each([
  ['phone_only', 'Settings Saved Locally'],
  ['phone_full', 'Oops!'],
] as const)('tells the user if a confirmed contact is not fully saved: %s', async (outcome, title) => {
  mockPhone();
  const showAlert = jest.fn();
  jest.doMock('@/platform/alerts/showAlert', () => ({ showAlert }));
  require('@/app/texts');
  const { useContact }: typeof import('./useContact') = require('./useContact');
  const { contactServices }: typeof import('./contactService') = require('./contactService');
  jest.spyOn(contactServices.sms, 'check').mockResolvedValue({ isVerified: true });
  await renderQueryHook(() =>
    useContact({
      channel: 'sms',
      subscriberId: 'mali',
      contact: { isOn: false, to: '0812345678', isVerified: false },
      change: () => {},
      saveContact: async () => outcome,
      isShown: false,
    }),
  );
  expect(showAlert.mock.calls.map(([shown]) => shown)).toContain(title);
});

test('checks again whether the link was opened if the user switches the contact on', async () => {
  mockPhone();
  jest.doMock('@/platform/alerts/showAlert', () => ({ showAlert: () => {} }));
  const { useContact }: typeof import('./useContact') = require('./useContact');
  const { contactServices }: typeof import('./contactService') = require('./contactService');
  const check = jest.spyOn(contactServices.sms, 'check').mockResolvedValue({ isVerified: false });
  const change = jest.fn();
  const screen = await renderQueryHook(() =>
    useContact({
      channel: 'sms',
      subscriberId: 'mali',
      contact: { isOn: false, to: '0812345678', isVerified: false },
      change,
      saveContact: async () => 'saved',
      isShown: true,
    }),
  );
  expect(change).not.toHaveBeenCalled();
  check.mockResolvedValue({ isVerified: true });
  const { toggle } = screen.last();
  await screen.during(() => toggle(true));
  expect(change).toHaveBeenCalledWith({ isOn: true, isVerified: true, to: '0812345678' });
  expect(screen.last().setup.visible).toBe(false);
});
