import type { BranchResponse } from '@/api/branches/schemas';
import { toPostHogScreen } from './services';
import { useOnce } from './useOnce';

type Input = { response?: BranchResponse };

const captureBranchView = toPostHogScreen(
  ({ response }: Input) =>
    response && ['branch', { branch_id: response.data.id, branch_name: response.data.attributes.name }],
);

export const usePostHogBranchView = (input: Input) => useOnce(input, captureBranchView);
