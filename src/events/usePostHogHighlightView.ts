import type { HighlightsResponse } from '@/api/highlights/schemas';
import { toPostHogScreen } from './services';
import { useOnce } from './useOnce';

type HighlightInput = { response?: HighlightsResponse };

/** The properties lack their last letter: years of reports know them by these names. */
const captureHighlightView = toPostHogScreen(
  ({ response }: HighlightInput) =>
    response && [
      'highlight',
      { highligh_id: response.data.id, highligh_name: response.data.attributes.template?.header },
    ],
);

export const usePostHogHighlightView = (input: HighlightInput) => useOnce(input, captureHighlightView);
