import { useState } from 'react';
import { View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { BusyDots } from '@/elements/BusyDots';
import { Button } from '@/elements/Button';
import { type ButtonVariant, buttonLooks } from '@/elements/buttonLooks';
import { CircleIcon } from '@/elements/CircleIcon';
import { Icon } from '@/elements/Icon';
import { IconButton } from '@/elements/IconButton';
import { Loader } from '@/elements/Loader';
import { Text } from '@/elements/Text';
import { CartBadge } from '@/entries/CartBadge';
import { Sample } from '../Sample';

const variants = Object.keys(buttonLooks).filter((name) => name !== 'transparent') as ButtonVariant[];

export const ButtonsSection = () => {
  const { i18n } = useI18n();
  const [presses, setPresses] = useState(0);
  const press = () => setPresses(presses + 1);
  const text = i18n.t('buttons.chat_width_agent');

  return (
    <>
      <Text text={`Pressed ${presses} times`} />
      {variants.map((variant) => (
        <Sample key={variant} name={variant}>
          <View style={{ flexDirection: 'row', gap: 12 }}>
            <Button text={text} variant={variant} style={{ width: '48%' }} onPress={press} />
            <Button text={text} variant={variant} style={{ width: '48%' }} disabled onPress={press} />
          </View>
        </Sample>
      ))}
      <Sample name="xxs, xs, sm, base, lg" row>
        {(['xxs', 'xs', 'sm', 'base', 'lg'] as const).map((size) => (
          <Button key={size} size={size} text={size} fullWidth={false} onPress={press} />
        ))}
      </Sample>
      <Sample name="before, after" row>
        <Button
          text={i18n.t('buttons.chat')}
          fullWidth={false}
          before={<Icon name="sparklesFilled" variant="light" size={16} />}
          after={<Icon name="arrowStrokeRight" variant="light" size={12} />}
          onPress={press}
        />
        <Button text={i18n.t('buttons.chat')} fullWidth={false} loading onPress={press} />
        <Button text={i18n.t('buttons.chat')} fullWidth={false} rounded={false} variant="light" onPress={press} />
      </Sample>
      <Sample name="transparent, around an icon" row>
        <Button variant="transparent" fullWidth={false} compactHorizontal compactVertical onPress={press}>
          <CircleIcon name="close" variant="secondary" buttonSize={24} iconSize={13} />
        </Button>
      </Sample>
      <Sample name="IconButton, with the CartBadge of a cart that isn't empty" row>
        <IconButton aria-label={i18n.t('buttons.cart')} onPress={press}>
          <CircleIcon name="cart" variant="light" buttonSize={36} iconSize={20} />
          <CartBadge />
        </IconButton>
      </Sample>
      <Sample name="a label that is too long">
        <Button text={i18n.t('texts.not_found_search_text')} size="lg" onPress={press} />
      </Sample>
      <Sample name="loaders" row>
        <Loader />
        <Loader size="large" />
        <Loader text={i18n.t('texts.added_to_cart')} />
        <BusyDots />
      </Sample>
    </>
  );
};
