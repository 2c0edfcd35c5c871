/*
 * Draws a save and a share button from one list, so both look and behave alike. The parent does
 * the work and reports it back through the two flags.
 */
import { Pressable, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { dimWhenPressed } from '@/elements/dimWhenPressed';
import { Icon } from '@/elements/Icon';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { sharedTransformStyles as styles } from '../features/sharedTransformStyles';

type Props = {
  /**
   * Either flag blocks both buttons, so saving and sharing can't overlap, but only the label of
   * the running action changes. The dimmed style comes from `disabled` alone.
   */
  isSaving: boolean;
  isSharing: boolean;
  /** There is nothing to save or to share. */
  disabled?: boolean;
  onSave: () => void;
  onShare: () => void;
};

/** Buttons to save and share a finished picture. */
export const SaveShareActions = ({ isSaving, isSharing, disabled, onSave, onShare }: Props) => {
  const { t } = useI18n('face_skin_scanner');
  // `as const` keeps the icon names as literals instead of plain strings. They also serve as React
  // keys, so they must differ.
  const actions = [
    {
      icon: 'downloadOutline',
      text: t(isSaving ? 'saving' : 'save_button'),
      onPress: onSave,
    },
    {
      icon: 'share',
      text: t(isSharing ? 'sharing' : 'share_button'),
      onPress: onShare,
    },
  ] as const;
  return (
    <View style={styles.iconActions}>
      {actions.map(({ icon, text, onPress }) => (
        <Pressable
          key={icon}
          role="button"
          disabled={disabled || isSaving || isSharing}
          style={dimWhenPressed([styles.iconAction, disabled && styles.withoutUse])}
          onPress={onPress}
        >
          <Icon name={icon} size={24} color={colors.faceSkinScannerBlue} />
          <Text text={text} size="sm" />
        </Pressable>
      ))}
    </View>
  );
};
