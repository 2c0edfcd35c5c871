import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Icon } from '@/elements/Icon';
import { PostModal } from '@/elements/inputs/PostModal';
import { ScrollView } from '@/elements/ScrollView';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { withWindowVisit } from '@/elements/visit/withWindowVisit';
import { CardWindow } from '@/elements/windows/CardWindow';
import { Modal } from '@/elements/windows/Modal';
import { ModalHeader } from '@/elements/windows/ModalHeader';
import { PageWindow } from '@/elements/windows/PageWindow';
import { SlidingWindow } from '@/elements/windows/SlidingWindow';
import { Sample } from '../Sample';

/** Which window to use for what. All of them are built on `Window`. */
const WINDOWS = {
  Modal: 'a choice, a question or a short flow, over the darkened page',
  BottomSheet: 'the same where it follows the finger',
  CardWindow: 'a few words, one field, or work that people wait for',
  PageWindow: 'as large as a page, with its header and the way back',
  ToolSheet: 'as large as a page, in a health tool, with buttons at its foot',
  SlidingWindow: 'as large as a page, and draws all of it by itself',
};

const Post = withWindowVisit(PostModal);

type Variation = Partial<ComponentProps<typeof Modal>>;

export const ModalsSection = () => {
  const { i18n } = useI18n();
  const [open, setOpen] = useState('');
  const [shakes, setShakes] = useState(0);
  const reopen = (name: string) => {
    setOpen('');
    setTimeout(() => setOpen(name), 80);
  };
  const close = () => setOpen('');
  const title = i18n.t('texts.added_to_cart');
  const description = i18n.t('texts.not_found_search_text');

  const variations: Record<string, Variation> = {
    primary: { title, description },
    icon: { title, titleIcon: <Icon name="gift" variant="brand" /> },
    'no title': {},
    'not closable': { title, closable: false },
    disabled: { title, disabled: true },
    products: { title, description, hasIntro: true },
  };

  return (
    <>
      <Sample name="which to take">
        {Object.entries(WINDOWS).map(([name, use]) => (
          <Text key={name} text={`${name}: ${use}`} size="sm" />
        ))}
      </Sample>
      <Sample name="Modal" row>
        {Object.keys(variations).map((name) => (
          <Button key={name} text={name} fullWidth={false} variant="light" onPress={() => setOpen(name)} />
        ))}
      </Sample>
      <Sample name="others" row>
        {['CardWindow', 'PageWindow', 'SlidingWindow', 'PostModal'].map((name) => (
          <Button key={name} text={name} fullWidth={false} variant="light" onPress={() => setOpen(name)} />
        ))}
      </Sample>
      <CardWindow visible={open === 'CardWindow'} onClose={close}>
        <Text text={description} />
      </CardWindow>
      <PageWindow visible={open === 'PageWindow'} title={title} subtitle={description} onClose={close}>
        <Text text={description} />
      </PageWindow>
      <SlidingWindow visible={open === 'SlidingWindow'} style={styles.whole} onClose={close}>
        <Button text={i18n.t('buttons.ok')} onPress={close} />
      </SlidingWindow>
      <Post
        visible={open === 'PostModal'}
        title={title}
        placeholder={description}
        onPost={async () => ({ status: 'ok' })}
        onPosted={close}
        onClose={close}
      />
      <Sample name="ModalHeader">
        <ModalHeader title={title} onPressClose={() => {}} />
        <View style={{ backgroundColor: '#fff' }}>
          <ModalHeader title={description} variant="secondary" onPressClose={() => {}} />
        </View>
      </Sample>
      {Object.entries(variations).map(([name, variation]) => (
        <Modal key={name} visible={open === name} titleShakeKey={shakes} {...variation} onRequestClose={close}>
          <ScrollView contentContainerStyle={{ padding: 16, gap: 12 }}>
            <Text text={description} />
            <Button text="shake" variant="secondary" onPress={() => setShakes(shakes + 1)} />
            <Button text="close and open at once" variant="secondary" onPress={() => reopen(name)} />
            <Button text={i18n.t('buttons.ok')} onPress={close} />
          </ScrollView>
        </Modal>
      ))}
    </>
  );
};

const styles = StyleSheet.create({ whole: { flex: 1, padding: 16, backgroundColor: colors.fillLight } });
