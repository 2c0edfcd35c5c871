import { type ReactNode, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Text } from '@/elements/Text';
import type { TextVariant } from '@/elements/variantColor';
import { openAppSettings } from '@/platform/links/links';
import {
  checkPermission,
  type Permission,
  type PermissionResult,
  requestPermission,
} from '@/platform/permissions/permissions';

/** In English, wherever it is shown. */
const MESSAGES: Record<Exclude<PermissionResult, 'granted'>, (name: string) => string> = {
  unavailable: (name) => `The ${name} is not available (on this device / in this context)`,
  denied: (name) => `The permission for ${name} has not been requested / is denied but requestable`,
  blocked: (name) => `The permission for ${name} is denied and not requestable anymore`,
};

type Props = {
  permission: Permission;
  /** Of the message's text. */
  titleVariant?: TextVariant;
  /** Stands above the gate, and goes with it. */
  beforeChildren?: ReactNode;
  bodyStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Lets people through to its children once they have given the permission, and asks for it. */
export const PermissionChecker = ({ permission, titleVariant, beforeChildren, bodyStyle, children }: Props) => {
  const { i18n } = useI18n();
  const [status, setStatus] = useState<PermissionResult>();

  const ask = async () => {
    const known = await checkPermission(permission);
    setStatus(known);
    if (known !== 'granted') setStatus(await requestPermission(permission));
  };

  useEffect(() => {
    ask();
  }, []);

  if (!status) return null;
  if (status === 'granted') return children;
  return (
    <>
      {beforeChildren}
      <View style={[styles.body, bodyStyle]}>
        <View style={styles.content}>
          <Text text={MESSAGES[status](permission)} variant={titleVariant} textAlign="center" />
          <Button
            text={i18n.t('buttons.open_permission_settings')}
            size="lg"
            textWeight="bold"
            onPress={openAppSettings}
          />
          <Button text={i18n.t('buttons.refresh_permissions')} size="lg" textWeight="bold" onPress={ask} />
        </View>
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  body: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  content: { width: '100%', gap: 16 },
});
