import { type ReactNode, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Text } from '@/elements/Text';
import type { TextVariant } from '@/elements/variantColor';
import { openAppSettings } from '@/platform/links/links';
import { checkPermission, type Permission, requestPermission } from '@/platform/permissions/permissions';
import { createStatePermissions, type PermissionState } from './createStatePermissions';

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
  const [state, setState] = useState<PermissionState>();

  const ask = async () => {
    const checked = createStatePermissions(await checkPermission(permission), permission);
    setState(checked);
    if (checked.enabled) return;
    setState(createStatePermissions(await requestPermission(permission), permission));
  };

  useEffect(() => {
    ask();
  }, []);

  if (!state) return null;
  if (state.enabled) return children;
  return (
    <>
      {beforeChildren}
      <View style={[styles.body, bodyStyle]}>
        <View style={styles.content}>
          <Text text={state.message} variant={titleVariant} textAlign="center" />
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
