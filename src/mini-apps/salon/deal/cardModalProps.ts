import { moderateScale } from '@/elements/scaling';

/** Props that turn a `Modal` into a card in the middle of the screen. */
export const cardModalProps = (width: '85%' | '90%', maxWidth: number) => ({
  fillsBottom: true,
  pressableContainerStyles: { alignItems: 'center', justifyContent: 'center' } as const,
  modalControls: {
    modalProps: { animationType: 'fade' } as const,
    modalOptionsContainerStyle: { width, maxWidth: moderateScale(maxWidth), borderRadius: 16 },
  },
});
