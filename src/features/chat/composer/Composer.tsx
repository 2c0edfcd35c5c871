import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useI18n } from '@/base/texts/useI18n';
import type { BottomSheetRef } from '@/elements/BottomSheet';
import { Button } from '@/elements/Button';
import { fontFamily } from '@/elements/fontStyles';
import { Icon } from '@/elements/Icon';
import { IconButton } from '@/elements/IconButton';
import { moderateScale } from '@/elements/scaling';
import { LightTheme } from '@/elements/theme';
import { useToast } from '@/elements/useToast';
import { reportError } from '@/platform/errorReports/reportError';
import type { LocalFile } from '@/platform/files/files';
import { useChatConfig } from '../apps/ChatConfig';
import { useConversation } from '../conversation/Conversation';
import { useChatState } from '../replies/ReplyState';
import { STOP } from '../replies/streamedAnswer';
import { AttachmentSheet } from '../sheet/AttachmentSheet';
import '../list/texts';
import './texts';

/** By then the page stands, and the keyboard can come. */
const FOCUS_AFTER = 550;

/** The field grows with its text, up to three lines. */
const LOWEST = 40;
const HIGHEST = 80;

type Props = {
  /** What the person may have wanted to ask: it stands in the field, and is theirs to send. */
  startText: string;
};

export const Composer = ({ startText }: Props) => {
  const { i18n } = useI18n();
  const { bottom } = useSafeAreaInsets();
  const toast = useToast();
  const { id } = useChatConfig();
  const { channel, sendText, sendFile, edit, edited, setEdited, setTyping } = useConversation();
  const { isAiGenerating, isAgentMode, onStopGeneration } = useChatState();
  const [text, setText] = useState(startText);
  const [isFocused, setFocused] = useState(false);
  const [isUploading, setUploading] = useState(false);
  const [height, setHeight] = useState(LOWEST);
  const field = useRef<TextInput>(null);
  const sheet = useRef<BottomSheetRef>(null);

  const isClosed = (channel.isFrozen && !channel.isOperator) || channel.isMuted;
  const isGenerating = isAiGenerating && !isAgentMode;
  const hasWords = text.trim() !== '';

  const focus = useEffectEvent(() => {
    if (text) field.current?.focus();
  });
  useEffect(() => {
    const timer = setTimeout(() => focus(), FOCUS_AFTER);
    return () => clearTimeout(timer);
  }, []);
  useEffect(() => {
    if (edited) {
      setText(edited.text);
      field.current?.focus();
    }
  }, [edited]);
  const tellTyping = useEffectEvent(setTyping);
  useEffect(() => tellTyping(hasWords), [hasWords]);

  /** What could not be sent stays in the conversation, to be tried again there. */
  const tell = (key: 'errors.send_message' | 'texts.message_not_changed') => (error: unknown) => {
    reportError(error);
    toast.show(i18n.t(key), { type: 'danger' });
  };

  const send = () => {
    if (!hasWords) return;
    sendText(text).catch(tell('errors.send_message'));
    setText('');
    field.current?.blur();
  };
  const stop = () => {
    sendText(STOP).catch(tell('errors.send_message'));
    onStopGeneration();
    field.current?.blur();
  };
  const attach = async (file: LocalFile) => {
    setUploading(true);
    await sendFile(file).catch(tell('errors.send_message'));
    setUploading(false);
  };
  const endEdit = () => {
    setEdited(undefined);
    setText('');
  };
  const save = () => {
    if (edited && hasWords) edit(edited, text).catch(tell('texts.message_not_changed'));
    endEdit();
  };

  const placeholder = channel.isMuted
    ? 'texts.muted_in_chat'
    : isClosed
      ? 'texts.chat_not_available'
      : 'inputs.ask_anything_you_want';

  const actions = (
    <>
      <IconButton
        aria-label={i18n.t('buttons.attach_file')}
        disabled={isClosed || isUploading || isGenerating}
        loading={isUploading}
        style={styles.attach}
        onPress={() => {
          field.current?.blur();
          sheet.current?.present();
        }}
      >
        <Icon name={id === 'ehr' ? 'uploadDocument' : 'sendPicture'} size={25} />
      </IconButton>
      {isGenerating ? (
        <Button
          aria-label={i18n.t('buttons.stop_answer')}
          fullWidth={false}
          compactHorizontal
          compactVertical
          disabled={isClosed}
          style={styles.send}
          onPress={stop}
        >
          <Icon name="stop" size={17} variant="light" />
        </Button>
      ) : (
        <Button
          aria-label={i18n.t('buttons.send_message')}
          fullWidth={false}
          compactHorizontal
          compactVertical
          disabled={isClosed || !hasWords}
          style={styles.send}
          onPress={send}
        >
          <Icon name="plain" size={17} variant="light" />
        </Button>
      )}
    </>
  );

  return (
    <View style={{ paddingBottom: bottom + 8 }}>
      <View style={[styles.frame, (isFocused || hasWords) && styles.active]}>
        <TextInput
          ref={field}
          multiline
          value={text}
          editable={!isUploading}
          allowFontScaling={false}
          aria-label={i18n.t(placeholder)}
          placeholder={i18n.t(placeholder)}
          placeholderTextColor={textSecondary}
          style={[styles.field, { height: text ? Math.min(Math.max(height, LOWEST), HIGHEST) : LOWEST }]}
          onContentSizeChange={({ nativeEvent }) => setHeight(nativeEvent.contentSize.height)}
          onChangeText={setText}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
        />
        {!edited && actions}
      </View>
      {edited && (
        <View style={styles.editing}>
          <Button text={i18n.t('buttons.cancel')} variant="transparent" fullWidth={false} onPress={endEdit} />
          <Button text={i18n.t('buttons.save_message')} fullWidth={false} disabled={!hasWords} onPress={save} />
        </View>
      )}
      <AttachmentSheet ref={sheet} isForReport={id === 'ehr'} onChoose={attach} />
    </View>
  );
};

const { fillLight, borderDefault, borderBrand, textPrimary, textSecondary } = LightTheme.colors;

const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 10,
    marginHorizontal: 12,
    paddingVertical: 6,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 30,
    borderColor: borderDefault,
    backgroundColor: fillLight,
  },
  active: { borderColor: borderBrand },
  field: {
    flex: 1,
    paddingVertical: 10,
    color: textPrimary,
    fontFamily: fontFamily('regular'),
    fontSize: moderateScale(14),
    lineHeight: moderateScale(20),
  },
  attach: { marginBottom: 7 },
  send: { width: 28, height: 28, marginBottom: 6 },
  editing: { flexDirection: 'row', justifyContent: 'flex-end', gap: 8, marginTop: 8, marginHorizontal: 12 },
});
