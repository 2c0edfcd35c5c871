import type { ProductResponse } from '@/api/packages/fetchProduct';
import { i18n } from '@/base/texts/i18n';
import { type ShareStatus, trackShare } from '@/events/shareEvents';
import { shareText } from '@/platform/share/share';

const offer = async ({ title, full_url }: ProductResponse['data']['attributes']) => {
  try {
    const message = `${i18n.t('texts.check_out_this_package')} ${full_url}`;
    return { status: await shareText({ title: `Check out ${title}`, message }) };
  } catch (error) {
    return { status: 'error' as const, errorMessage: error instanceof Error ? error.message : undefined };
  }
};

/** Opens the system's share sheet with the package's link, and reports the outcome. */
export const shareProduct = async (product: ProductResponse['data']) => {
  const outcome: { status: ShareStatus; errorMessage?: string } = await offer(product.attributes);
  trackShare({ product, ...outcome });
};
