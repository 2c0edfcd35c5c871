import { moderateScale } from '@/elements/scaling';

/** For `Modal`: a card in the middle, in place of a sheet at the bottom. */
export const cardWindow = (width: '85%' | '90%', maxWidth: number) => ({
  fillsBottom: true,
  pressableContainerStyles: { alignItems: 'center', justifyContent: 'center' } as const,
  modalControls: {
    modalProps: { animationType: 'fade' } as const,
    modalOptionsContainerStyle: { width, maxWidth: moderateScale(maxWidth), borderRadius: 16 },
  },
});
